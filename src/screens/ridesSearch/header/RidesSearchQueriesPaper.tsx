/*
 * Lays the criteria panel over the top of the search and slides it out while a ride is focused.
 * The panel measures its own height and keeps it in the store; the focus, also from the store,
 * decides whether it moves up by that height or springs back to 0. Fading and sliding out share
 * one duration, so they end together.
 */
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { Fade } from '@/components/primitives/Fade';
import { SHADOW_PROPS } from '@/components/primitives/shadow';
import { SPRING_CONFIG_PRESETS } from '@/components/theme/springs';
import { useEffect, useEffectEvent } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { RidesSearchQueriesPaperTitle } from './RidesSearchQueriesPaperTitle';
import { RIDES_SEARCH_HEADER_TRANSITIONS_DURATION } from './transitions';
import { useHeaderTop } from './useHeaderTop';

const TIMING = { duration: RIDES_SEARCH_HEADER_TRANSITIONS_DURATION };

export const QUERIES_PAPER_PADDING_BOTTOM = 'm';

/** The panel with the criteria; it leaves upwards while a ride is focused on the map. */
export function RidesSearchQueriesPaper() {
  const top = useHeaderTop();
  const { isDismissed, queriesPaperHeight, setQueriesPaperHeight } = useRidesSearchStore((state) => ({
    isDismissed: state.focusedRideInfos !== null,
    queriesPaperHeight: state.queriesPaperHeight,
    setQueriesPaperHeight: state.setQueriesPaperHeight,
  }));
  const offset = useSharedValue(0);

  // The effect event reads the latest height without depending on it. A panel that changes height
  // therefore doesn't start a new animation; a change of focus does.
  const move = useEffectEvent(() => {
    // The measured height includes the padding at the top, so moving by all of it clears the
    // screen: a panel of 180 points goes from 0 to -180.
    offset.set(
      isDismissed ? withTiming(-queriesPaperHeight, TIMING) : withSpring(0, SPRING_CONFIG_PRESETS.gentle),
    );
  });
  useEffect(() => move(), [isDismissed]);
  // A transform leaves the layout alone, so the movement doesn't trigger onLayout and the stored
  // height stays the full one.
  const movement = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <Fade
      isShown={!isDismissed}
      duration={RIDES_SEARCH_HEADER_TRANSITIONS_DURATION}
      position="absolute"
      top={0}
      left={0}
      right={0}
      zIndex="front"
    >
      <AnimatedBox
        backgroundColor="paper"
        borderBottomLeftRadius="m"
        borderBottomRightRadius="m"
        {...SHADOW_PROPS}
        onLayout={({ nativeEvent }) => setQueriesPaperHeight(nativeEvent.layout.height)}
        style={[{ paddingTop: top }, movement]}
      >
        <RidesSearchQueriesPaperTitle />
        <Box paddingBottom={QUERIES_PAPER_PADDING_BOTTOM} />
      </AnimatedBox>
    </Fade>
  );
}
