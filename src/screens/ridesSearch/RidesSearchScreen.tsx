import { Box } from '@/components/primitives/Box';
import { RidesSearch } from './RidesSearch';

/** The search tab. */
export function RidesSearchScreen() {
  return (
    <Box flex={1} backgroundColor="background">
      <RidesSearch />
    </Box>
  );
}
