import { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { SheetLayoutProps } from './types';
import { useSheetInsets } from './useSheetInsets';
import { WithDelayedRender } from './WithDelayedRender';

const SNAP_POINTS = ['25%', '50%'];

/** For content that takes long to draw. */
export function WithDelayedRenderBottomModal({
  children,
  withPadding,
  snapPoints = SNAP_POINTS,
  ...props
}: SheetLayoutProps) {
  const insets = useSheetInsets(withPadding);
  return (
    <BottomSheetModal index={0} snapPoints={snapPoints} enableDynamicSizing={false} {...props}>
      <WithDelayedRender flex={1} width="100%" style={insets}>
        {children}
      </WithDelayedRender>
    </BottomSheetModal>
  );
}
