import { BottomModal } from '@/components/sheets/BottomModal';
import { useSharedValue } from 'react-native-reanimated';
import { RidesSearchDataProvider } from '../results/RidesSearchDataContext';
import { useRidesSearchData } from '../results/useRidesSearchData';
import { RidesSearchList } from './RidesSearchList';
import { useRidesSearchListBottomModalSnapPoints } from './snapPoints';
import { useSheetInStepWithStore } from './useSheetInStepWithStore';

/** Where the top of the sheet is taken to be until the sheet tells. */
const DEFAULT_MIN_LIST_BOTTOM_MODAL_Y_POSITION = 800;

/** The rides over the map, in a sheet that rests at the bottom or below the criteria. */
export function ListContent() {
  // The distance between the tops of the body and of the sheet.
  const listBottomModalYPositionSharedValue = useSharedValue(DEFAULT_MIN_LIST_BOTTOM_MODAL_Y_POSITION);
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
