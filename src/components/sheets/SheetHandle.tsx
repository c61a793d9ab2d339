import { BottomSheetHandle, type BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { MeasuredView } from './MeasuredView';

/** Only for fingers: keys and screen readers have other ways to close a sheet. */
export function SheetHandle(props: BottomSheetHandleProps) {
  return (
    <MeasuredView measures="handleHeight">
      <BottomSheetHandle
        {...props}
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        accessibilityHint={null}
      />
    </MeasuredView>
  );
}
