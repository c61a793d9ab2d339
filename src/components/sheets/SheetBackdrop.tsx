import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';

interface SheetBackdropProps extends BottomSheetBackdropProps {
  opacity: number;
  blocked: boolean;
}

export function SheetBackdrop({ blocked, ...props }: SheetBackdropProps) {
  return (
    <BottomSheetBackdrop
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior={blocked ? 'none' : 'close'}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...props}
    />
  );
}
