import { formatDate } from '@/i18n/dates';
import { upperFirst } from '../upperFirst';
import ChevronIcon from '@assets/icons/chevron-down.svg';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { Box } from '../primitives/Box';
import { SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import { useLiveText } from '../useAnnouncement';

interface MonthHeaderProps {
  month: Date;
  canGoBack: boolean;
  onPreviousMonth: () => void;
  onNextMonth: () => void;
}

export function MonthHeader({ month, canGoBack, onPreviousMonth, onNextMonth }: MonthHeaderProps) {
  const title = upperFirst(formatDate(month, 'MMMM yyyy'));
  useLiveText(title);
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="center" marginBottom="l">
      <Arrow
        direction="previous"
        aria-label={ACCESSIBILITY_NAMES.previousMonth}
        disabled={!canGoBack}
        onPress={onPreviousMonth}
      />
      <Text
        role="heading"
        aria-live="polite"
        variant="heading2"
        color="highlighted"
        textAlign="center"
        minWidth={150}
        marginHorizontal="l"
      >
        {title}
      </Text>
      <Arrow direction="next" aria-label={ACCESSIBILITY_NAMES.nextMonth} onPress={onNextMonth} />
    </Box>
  );
}

function Arrow({ direction, ...props }: { direction: 'previous' | 'next' } & PressableHighlightProps) {
  return (
    <PressableHighlight hitSlop={30} {...props}>
      <SvgIcon
        icon={ChevronIcon}
        color={props.disabled ? 'iconDisabled' : 'iconDefault'}
        style={{ transform: [{ rotate: direction === 'previous' ? '90deg' : '-90deg' }] }}
      />
    </PressableHighlight>
  );
}
