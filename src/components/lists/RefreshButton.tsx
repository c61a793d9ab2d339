import { needsRefreshButton } from '@/platform/refresh';
import RefreshIcon from '@assets/icons/refresh.svg';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import { Loading } from '../buttons/Loading';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { SvgIcon } from '../primitives/SvgIcon';

const ICON_SIZE = 18;

interface RefreshButtonProps extends Omit<PressableHighlightProps, 'children' | 'onPress'> {
  isRefreshing: boolean;
  onRefresh: () => unknown;
}

/** Refetches a list in browsers, because a mouse cannot pull the list down. */
export function RefreshButton({ isRefreshing, onRefresh, ...props }: RefreshButtonProps) {
  if (!needsRefreshButton) return null;
  return (
    <PressableHighlight
      aria-label={ACCESSIBILITY_NAMES.refresh}
      busy={isRefreshing}
      hitSlop={13}
      onPress={() => void onRefresh()}
      {...props}
    >
      {isRefreshing ? (
        <Loading size={ICON_SIZE} />
      ) : (
        <SvgIcon icon={RefreshIcon} width={ICON_SIZE} height={ICON_SIZE} />
      )}
    </PressableHighlight>
  );
}
