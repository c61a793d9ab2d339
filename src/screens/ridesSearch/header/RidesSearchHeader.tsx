import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Fade } from '@/components/primitives/Fade';
import { SHADOW_PROPS } from '@/components/primitives/shadow';
import { TransitionBox } from '@/components/primitives/TransitionBox';
import { SPRING_CONFIG_PRESETS } from '@/components/theme/springs';
import { useTheme } from '@/components/theme/useTheme';
import { operatingSystem } from '@/platform/system';
import { MapGoBackButton } from '@/components/map/MapGoBackButton';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { QuickFilters } from '../quickFilters/QuickFilters';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { RidesSearchLocationsField } from './RidesSearchLocationsField';
import { RidesSearchRouteTitle } from './RidesSearchRouteTitle';

/** How long the criteria take to leave when a ride is focused. */
const RIDES_SEARCH_HEADER_TRANSITIONS_DURATION = 500;
const TIMING = { duration: RIDES_SEARCH_HEADER_TRANSITIONS_DURATION };

/** The header over the search: the criteria or, while a ride is focused on the map, a back button. */
export function RidesSearchHeader() {
  return (
    <>
      <RidesSearchQueriesPaper />
      <BlurRideButton />
    </>
  );
}

/** The panel with the criteria; it leaves upwards while a ride is focused on the map. */
function RidesSearchQueriesPaper() {
  const top = useHeaderTop();
  const { isDismissed, queriesPaperHeight, setQueriesPaperHeight } = useRidesSearchStore((state) => ({
    isDismissed: state.focusedRideInfos !== null,
    queriesPaperHeight: state.queriesPaperHeight,
    setQueriesPaperHeight: state.setQueriesPaperHeight,
  }));
  const offset = useSharedValue(0);

  const move = useEffectEvent(() => {
    offset.set(
      isDismissed ? withTiming(-queriesPaperHeight, TIMING) : withSpring(0, SPRING_CONFIG_PRESETS.gentle),
    );
  });
  useEffect(() => move(), [isDismissed]);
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
        <QuickFilters />
      </AnimatedBox>
    </Fade>
  );
}

function RidesSearchQueriesPaperTitle() {
  const searchType = useRidesSearchStore((state) => state.searchType);
  return searchType === 'routeRides' ? (
    <RidesSearchRouteTitle />
  ) : (
    <RidesSearchLocationsField marginHorizontal="m" marginTop="s" />
  );
}

const DURATION = 250;
const GROWTH = { transitionProperty: 'transform', transitionDuration: `${DURATION}ms` } as const;
const HIDDEN_SCALE = 0.5;

/**
 * The back button that ends the focus on a ride. It appears once the criteria have left. Rides that share a pin have no
 * such button, because closing their sheet ends the focus.
 */
function BlurRideButton() {
  const { spacing } = useTheme();
  const top = useHeaderTop();
  const { focusedRideInfos, blurFocusedRide } = useRidesSearchStore(
    pick('focusedRideInfos', 'blurFocusedRide'),
  );
  const isWanted = focusedRideInfos !== null && !focusedRideInfos.isInCluster;
  const [isShown, setIsShown] = useState(false);
  if (isShown && !isWanted) setIsShown(false);

  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(() => setIsShown(true), RIDES_SEARCH_HEADER_TRANSITIONS_DURATION);
    return () => clearTimeout(timer);
  }, [isWanted, focusedRideInfos]);

  return (
    <Fade isShown={isShown} duration={DURATION} position="absolute" top={top} left={spacing.m} zIndex="front">
      <TransitionBox style={[GROWTH, { transform: [{ scale: isShown ? 1 : HIDDEN_SCALE }] }]}>
        <MapGoBackButton onPress={blurFocusedRide} />
      </TransitionBox>
    </Fade>
  );
}

/** How far below the edge of the screen the header begins. */
function useHeaderTop(): number {
  const { top } = useSafeAreaInsets();
  const { spacing } = useTheme();
  return operatingSystem === 'ios' ? top || spacing.m : top + spacing.s;
}
