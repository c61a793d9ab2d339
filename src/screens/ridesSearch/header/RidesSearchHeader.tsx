import { BlurRideButton } from './BlurRideButton';
import { RidesSearchQueriesPaper } from './RidesSearchQueriesPaper';

/** Lies over the top of the search. */
export function RidesSearchHeader() {
  return (
    <>
      <RidesSearchQueriesPaper />
      <BlurRideButton />
    </>
  );
}
