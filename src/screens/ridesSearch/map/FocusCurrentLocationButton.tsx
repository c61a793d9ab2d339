import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { ANIMATION_DURATION } from '@/components/map/constants';
import { getBoundsOfView } from '@/platform/map/projection';
import { BOTTOM_TAB_HEIGHT } from '@/components/navigation/bottomTabHeight';
import { Fade } from '@/components/primitives/Fade';
import { SHADOW_PROPS } from '@/components/primitives/shadow';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { TransitionBox } from '@/components/primitives/TransitionBox';
import { useTheme } from '@/components/theme/useTheme';
import { useWindowDimensions } from '@/components/theme/useWindowDimensions';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import type { Position } from '@/platform/map/types';
import { getCurrentLocation } from '@/screens/places/getCurrentLocation';
import LocateIcon from '@assets/icons/locate-fixed.svg';
import { useState } from 'react';
import { useRidesSearchStore } from '../store/useRidesSearchStore';

const FOCUS_CURRENT_LOCATION_BUTTON_DIMENSION = 50;
const FOCUS_CURRENT_LOCATION_ZOOM = 10;

/** Moves the map to the device's position and searches there. */
export function FocusCurrentLocationButton({ onLocated }: { onLocated: () => void }) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { spacing } = useTheme();
  const { width, height } = useWindowDimensions();
  const { isShown, queriesPaperHeight, cameraRef, getSearch, setCurrentSearchBounds } = useRidesSearchStore(
    (state) => ({
      isShown: state.focusedRideInfos === null && !state.showMapLoadingLayer,
      queriesPaperHeight: state.queriesPaperHeight,
      cameraRef: state.cameraRef,
      getSearch: state.getSearch,
      setCurrentSearchBounds: state.setCurrentSearchBounds,
    }),
  );

  const [isLocating, setIsLocating] = useState(false);
  const goToCurrentLocation = async () => {
    const { mainQueries } = getSearch();
    setIsLocating(true);
    const location = await getCurrentLocation({ t, showToast });
    setIsLocating(false);
    if (!location) return;
    onLocated();
    const search = getSearch();
    // Do nothing if the user has selected a ride or another place while the position was being read.
    if (search.focusedRideInfos || search.mainQueries !== mainQueries) return;
    const position: Position = [location.coords.longitude, location.coords.latitude];
    cameraRef?.setCamera({
      centerCoordinate: position,
      zoomLevel: FOCUS_CURRENT_LOCATION_ZOOM,
      animationMode: 'flyTo',
      animationDuration: ANIMATION_DURATION,
    });
    const view = { width, height: height - BOTTOM_TAB_HEIGHT };
    setCurrentSearchBounds(getBoundsOfView(position, FOCUS_CURRENT_LOCATION_ZOOM, view));
  };

  const duration = isShown ? 500 : 250;
  return (
    <Fade
      isShown={isShown}
      duration={duration}
      position="absolute"
      top={queriesPaperHeight + spacing.m}
      right={spacing.s}
    >
      <TransitionBox
        style={{
          transitionProperty: 'transform',
          transitionDuration: `${duration}ms`,
          transform: [{ translateY: isShown ? 0 : -25 }],
        }}
      >
        <PressableHighlight
          aria-label={ACCESSIBILITY_NAMES.showMyPosition}
          width={FOCUS_CURRENT_LOCATION_BUTTON_DIMENSION}
          height={FOCUS_CURRENT_LOCATION_BUTTON_DIMENSION}
          alignItems="center"
          justifyContent="center"
          backgroundColor="focusCurrentLocationButtonBackground"
          {...SHADOW_PROPS}
          style={{ borderRadius: FOCUS_CURRENT_LOCATION_BUTTON_DIMENSION / 2 }}
          busy={isLocating}
          onPress={goToCurrentLocation}
        >
          {isLocating ? <Loading /> : <SvgIcon icon={LocateIcon} width={24} height={24} color="primary" />}
        </PressableHighlight>
      </TransitionBox>
    </Fade>
  );
}
