import { ANIMATION_DURATION } from '@/components/map/constants';
import { getFromToWaypointsFromRide } from '@/components/map/getFromToWaypointsFromRide';
import { DEFAULT_ZOOM_OF_PLACE, showPlaces } from '@/components/map/showPlaces';
import type { Position } from '@/platform/map/types';
import { RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS } from '@/queries/ridesSearch/criteria/locations';
import { useEffect, useEffectEvent } from 'react';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { useMapPaddings } from './mapPaddings';

/** Moves the map to the searched place, to the focused ride, and back to its previous area. */
export function ManageBounds() {
  const { cameraRef, mainQueries, focusedRideInfos, boundsBeforeRideFocus } = useRidesSearchStore(
    pick('cameraRef', 'mainQueries', 'focusedRideInfos', 'boundsBeforeRideFocus'),
  );
  const { top, right, bottom, left } = useMapPaddings();

  const fit = (place: Position, other: Position, zoomLevel?: number) =>
    showPlaces(cameraRef, [place, other], { padding: [top, right, bottom, left], zoomLevel });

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
