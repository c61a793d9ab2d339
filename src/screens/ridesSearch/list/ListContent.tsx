import { useSharedValue } from 'react-native-reanimated';
import { RidesSearchListBottomModal } from './RidesSearchListBottomModal';

/** Where the top of the sheet is taken to be until the sheet tells. */
const DEFAULT_MIN_LIST_BOTTOM_MODAL_Y_POSITION = 800;

export function ListContent() {
  const listBottomModalYPositionSharedValue = useSharedValue(DEFAULT_MIN_LIST_BOTTOM_MODAL_Y_POSITION);
  return (
    <RidesSearchListBottomModal listBottomModalYPositionSharedValue={listBottomModalYPositionSharedValue} />
  );
}
