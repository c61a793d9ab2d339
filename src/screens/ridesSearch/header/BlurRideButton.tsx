import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { withTransitions } from '@/platform/transitions';
import { MapGoBackButton } from '@/screens/places/MapGoBackButton';
import { useEffect, useState } from 'react';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { RIDES_SEARCH_HEADER_TRANSITIONS_DURATION } from './transitions';
import { useHeaderTop } from './useHeaderTop';

const MovingBox = withTransitions(Box);

const MOVEMENT = { transitionProperty: 'all', transitionDuration: '250ms' } as const;
const SHOWN = { ...MOVEMENT, opacity: 1, transform: [{ scale: 1 }] };
const HIDDEN = { ...MOVEMENT, opacity: 0, transform: [{ scale: 0.5 }] };

/** Ends the focus on a ride, once the criteria have made room for it. A ride of a group has its sheet to close. */
export function BlurRideButton() {
  const { spacing } = useTheme();
  const top = useHeaderTop();
  const { focusedRideInfos, blurFocusedRide } = useRidesSearchStore((state) => ({
    focusedRideInfos: state.focusedRideInfos,
    blurFocusedRide: state.blurFocusedRide,
  }));
  const isWanted = focusedRideInfos !== null && !focusedRideInfos.isInCluster;
  const [isShown, setIsShown] = useState(false);
  if (isShown && !isWanted) setIsShown(false);

  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(() => setIsShown(true), RIDES_SEARCH_HEADER_TRANSITIONS_DURATION);
    return () => clearTimeout(timer);
  }, [isWanted, focusedRideInfos]);

  return (
    <MovingBox
      position="absolute"
      zIndex="front"
      pointerEvents={isShown ? 'auto' : 'none'}
      aria-hidden={!isShown}
      style={[{ top, left: spacing.m }, isShown ? SHOWN : HIDDEN]}
    >
      <MapGoBackButton disabled={!isShown} onPress={blurFocusedRide} />
    </MovingBox>
  );
}
