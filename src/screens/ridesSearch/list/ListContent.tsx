import { BottomModal } from '@/components/sheets/BottomModal';
import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { RidesSearchDataProvider } from '../results/RidesSearchDataContext';
import { useRidesSearchData } from '../results/useRidesSearchData';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { ListContentCTAs } from './RidesSearchCTAs';
import { RidesSearchList } from './RidesSearchList';
import { SaveSearch } from './SaveSearchButtons';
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
  const { query, refetchBothViews } = searchData;
  const setHasListFailed = useRidesSearchStore((state) => state.setHasListFailed);
  useEffect(() => setHasListFailed(query.isLoadingError), [query.isLoadingError, setHasListFailed]);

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
      {/* The map has no way to refresh: the list refreshes both. */}
      <RidesSearchDataProvider value={{ ...searchData, query: { ...query, refetch: refetchBothViews } }}>
        <SaveSearch>{(save) => <RidesSearchList save={save} />}</SaveSearch>
        <ListContentCTAs listBottomModalYPositionSharedValue={listBottomModalYPositionSharedValue} />
      </RidesSearchDataProvider>
    </BottomModal>
  );
}
