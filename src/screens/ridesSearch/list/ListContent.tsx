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

/** The assumed position of the sheet's top until the sheet reports it. */
const DEFAULT_MIN_LIST_BOTTOM_MODAL_Y_POSITION = 800;

/** The list of rides, in a sheet over the map. When collapsed, it shows only their number. */
export function ListContent() {
  // The distance from the top of the screen's body to the top of the sheet.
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
      // Render no backdrop, which would keep touches from the map.
      backdropComponent={undefined}
      withPadding={false}
      animatedPosition={listBottomModalYPositionSharedValue}
    >
      {/* Refreshing the list refetches the rides on the map too, which has no way to refresh them. */}
      <RidesSearchDataProvider value={{ ...searchData, query: { ...query, refetch: refetchBothViews } }}>
        <SaveSearch>{(save) => <RidesSearchList save={save} />}</SaveSearch>
        <ListContentCTAs listBottomModalYPositionSharedValue={listBottomModalYPositionSharedValue} />
      </RidesSearchDataProvider>
    </BottomModal>
  );
}
