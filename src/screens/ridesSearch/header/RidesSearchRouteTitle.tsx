import { GoBackTouchable } from '@/components/page/GoBackTouchable';
import { Box } from '@/components/primitives/Box';
import { useLeaveSavedRoute } from '../savedRoute/useLeaveSavedRoute';
import { RidesSearchRouteTitleLocations } from './RidesSearchRouteTitleLocations';

export function RidesSearchRouteTitle() {
  return (
    <Box flexDirection="row" alignItems="center" paddingHorizontal="m">
      <GoBackTouchable onPress={useLeaveSavedRoute()} />
      <RidesSearchRouteTitleLocations />
    </Box>
  );
}
