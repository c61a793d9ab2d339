import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { Box } from '../primitives/Box';

export function SheetBackground({ style }: Pick<BottomSheetBackgroundProps, 'style'>) {
  return (
    <Box
      pointerEvents="none"
      backgroundColor="bottomModalBackground"
      borderTopLeftRadius="m"
      borderTopRightRadius="m"
      style={style}
    />
  );
}
