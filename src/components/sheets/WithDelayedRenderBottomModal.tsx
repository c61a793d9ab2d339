import BottomSheet from '@gorhom/bottom-sheet';
import { SheetContent } from './SheetContent';
import type { SheetLayoutProps } from './types';
import { WithDelayedRender } from './WithDelayedRender';

const SNAP_POINTS = ['25%', '50%'];

/** For content that takes long to draw. */
export function WithDelayedRenderBottomModal({
  children,
  contentProps,
  snapPoints = SNAP_POINTS,
  ...props
}: SheetLayoutProps) {
  return (
    <BottomSheet snapPoints={snapPoints} enableDynamicSizing={false} {...props}>
      <SheetContent {...contentProps}>
        <WithDelayedRender flex={1} width="100%">
          {children}
        </WithDelayedRender>
      </SheetContent>
    </BottomSheet>
  );
}
