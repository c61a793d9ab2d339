import { ANIMATION_DURATION } from '@/components/map/constants';
import { getFromToWaypointsFromRide } from '@/components/map/getFromToWaypointsFromRide';
import type { Position } from '@/platform/map/types';
import { RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS } from '@/queries/ridesSearch/criteria/locations';
import { useEffect, useEffectEvent } from 'react';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { useMapPaddings } from './mapPaddings';

const DEFAULT_ZOOM_OF_PLACE = 8;

/** Moves the map to the searched place, to the focused ride, and back to its previous area. */
export function ManageBounds() {
  const { cameraRef, mainQueries, focusedRideInfos, boundsBeforeRideFocus } = useRidesSearchStore(
    pick('cameraRef', 'mainQueries', 'focusedRideInfos', 'boundsBeforeRideFocus'),
  );
  const { top, right, bottom, left } = useMapPaddings();

  const fit = (corner: Position, opposite: Position, zoomLevel = DEFAULT_ZOOM_OF_PLACE) => {
    if (corner.every((degrees, index) => degrees === opposite[index])) {
      cameraRef?.setCamera({
        centerCoordinate: corner,
        zoomLevel,
        animationMode: 'flyTo',
        animationDuration: ANIMATION_DURATION,
      });
    } else {
      cameraRef?.fitBounds(corner, opposite, [top, right, bottom, left], ANIMATION_DURATION);
    }
  };

  const followFocus = useEffectEvent(() => {
    const [pickup, delivery] = getFromToWaypointsFromRide(focusedRideInfos?.ride) ?? [];
    if (pickup && delivery) fit([pickup.lng, pickup.lat], [delivery.lng, delivery.lat]);
    else if (!focusedRideInfos && boundsBeforeRideFocus) {
      cameraRef?.fitBounds(...boundsBeforeRideFocus, 0, ANIMATION_DURATION);
    }
  });
  useEffect(() => followFocus(), [focusedRideInfos]);

  const showCriteria = useEffectEvent(() => {
    const { locationType, fromLocation, toLocation, aroundLocationRadius } = mainQueries ?? {};
    const from = fromLocation?.geometry.coordinates;
    const to = toLocation?.geometry.coordinates;
    if (locationType === 'aroundLocation' && from) {
      fit(from, from, getZoomOfRadius(aroundLocationRadius || RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS));
    } else if (locationType === 'onRoute' && from && to) fit(from, to);
  });
  useEffect(() => showCriteria(), [cameraRef, mainQueries]);

  return null;
}

/** Returns the zoom at which a circle with this radius, in kilometres, is visible. */
function getZoomOfRadius(radius: number): number {
  return DEFAULT_ZOOM_OF_PLACE - (3.5 * radius) / 300;
}
