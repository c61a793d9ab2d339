import { BottomModal } from '@/components/sheets/BottomModal';
import type { SharedValue } from 'react-native-reanimated';
import { RidesSearchDataProvider } from '../results/RidesSearchDataContext';
import { useRidesSearchData } from '../results/useRidesSearchData';
import { RidesSearchList } from './RidesSearchList';
import { useRidesSearchListBottomModalSnapPoints } from './snapPoints';
import { useSheetInStepWithStore } from './useSheetInStepWithStore';

interface RidesSearchListBottomModalProps {
  /** Written while the sheet moves: the distance between the tops of the body and of the sheet. */
  listBottomModalYPositionSharedValue: SharedValue<number>;
}

export function RidesSearchListBottomModal({
  listBottomModalYPositionSharedValue,
}: RidesSearchListBottomModalProps) {
  const { minSnapPoint, maxSnapPoint } = useRidesSearchListBottomModalSnapPoints();
  const searchData = useRidesSearchData();

  return (
    <BottomModal
      {...useSheetInStepWithStore()}
      name="rides-search-list"
      shouldDelayRender
      snapPoints={[minSnapPoint, maxSnapPoint]}
      enablePanDownToClose={false}
      enableDismissOnClose={false}
      // The map above the sheet stays usable.
      backdropComponent={undefined}
      withPadding={false}
      animatedPosition={listBottomModalYPositionSharedValue}
    >
      <RidesSearchDataProvider value={searchData}>
        <RidesSearchList />
      </RidesSearchDataProvider>
    </BottomModal>
  );
}
