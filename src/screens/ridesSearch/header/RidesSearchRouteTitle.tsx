import { GoBackTouchable } from '@/components/page/GoBackTouchable';
import { Box } from '@/components/primitives/Box';
import { RidesSearchRouteTitleLocations } from './RidesSearchRouteTitleLocations';

export function RidesSearchRouteTitle() {
  return (
    <Box flexDirection="row" alignItems="center" paddingHorizontal="m">
      <GoBackTouchable />
      <RidesSearchRouteTitleLocations />
    </Box>
  );
}
