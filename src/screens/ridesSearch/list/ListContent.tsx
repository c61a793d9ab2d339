import { BottomModal } from '@/components/sheets/BottomModal';
import { invalidate } from '@/queries/invalidate';
import {
  USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY,
  USE_INFINITE_SEARCH_RIDES_QUERY_KEY,
} from '@/queries/ridesSearch/useInfiniteSearchRides';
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
  const { query } = searchData;
  const setHasListFailed = useRidesSearchStore((state) => state.setHasListFailed);
  useEffect(() => setHasListFailed(query.isLoadingError), [query.isLoadingError, setHasListFailed]);
  const refetch: typeof query.refetch = (options) => {
    const answer = query.refetch(options);
    // The map has asked by itself, and shows no way to ask again.
    void invalidate(USE_INFINITE_SEARCH_RIDES_QUERY_KEY);
    void invalidate(USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY);
    return answer;
  };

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
      <RidesSearchDataProvider value={{ ...searchData, query: { ...query, refetch } }}>
        <SaveSearch>{(save) => <RidesSearchList save={save} />}</SaveSearch>
        <ListContentCTAs listBottomModalYPositionSharedValue={listBottomModalYPositionSharedValue} />
      </RidesSearchDataProvider>
    </BottomModal>
  );
}
