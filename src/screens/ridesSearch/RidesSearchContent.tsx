import { Box } from '@/components/primitives/Box';
import { SheetHost } from '@/components/sheets/SheetHost';
import { RidesSearchHeader } from './header/RidesSearchHeader';
import { ListContent } from './list/ListContent';
import { useRidesSearchStore } from './store/useRidesSearchStore';
import { useListDisplay } from './useListDisplay';

/** The criteria on top, the map below them and the list over the map. */
export function RidesSearchContent() {
  useListDisplay();
  const { bodyHeight, setBodyHeight } = useRidesSearchStore((state) => ({
    bodyHeight: state.bodyHeight,
    setBodyHeight: state.setBodyHeight,
  }));

  return (
    <Box flex={1}>
      <RidesSearchHeader />
      <Box
        flex={1}
        backgroundColor="ridesSearchBackground"
        onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}
      >
        {/* Sheets opened here stay above the tab bar. */}
        <SheetHost>{bodyHeight !== undefined && <ListContent />}</SheetHost>
      </Box>
    </Box>
  );
}
