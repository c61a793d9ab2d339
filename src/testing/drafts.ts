import { applicationStore } from '@/core/applicationStore';
import { PublishRideStep, PublishRideType } from '@/core/store/publishingSlice';
import type { PackageStepObject, RideStepsValues } from '@/screens/publishing/stepsValues';

/* Drafts of rides for the tests of publishing. */

export const createObject = (title: string): PackageStepObject => ({
  quantity: 1,
  title,
  knowExactDimensions: true,
  dimensions: { length: 200, width: 90, height: 80 },
  knowExactWeight: true,
  exactWeight: 40,
});

const PLACES_AND_DAYS = {
  fromGeocodedLocation: { place_name: 'Lyon, France' },
  fromFormattedLocation: { city: 'Lyon', coordinates: { lat: 45.764, lng: 4.8357 } },
  toGeocodedLocation: { place_name: 'Paris, France' },
  toFormattedLocation: { city: 'Paris', coordinates: { lat: 48.8566, lng: 2.3522 } },
  pickupDatesRange: { start: '2099-01-15', end: '2099-01-16' },
};

/** A sofa from Lyon to Paris, filled in up to the budget. */
export const SOFA: RideStepsValues = {
  kind: { kind: 'all' },
  package: { objects: [createObject('Canapé')] },
  route: {
    ownerStatus: 'sender',
    fromNeedHelp: false,
    toNeedHelp: false,
    fromFlexible: false,
    toFlexible: false,
    ...PLACES_AND_DAYS,
  },
};

/** A household move from Lyon to Paris, filled in up to the choice of a formula. */
export const MOVE: RideStepsValues = {
  kind: { kind: 'relocation' },
  relocationVolume: { knowsVolume: true, volume: 30 },
  relocationRoute: { ...PLACES_AND_DAYS, fromFloor: 2, toFloor: 0 },
};

export function fillDraft(values: RideStepsValues): void {
  const { setPublishRideDraftStepData } = applicationStore.getState();
  for (const stepId of Object.values(PublishRideStep)) {
    const data = values[stepId];
    if (data) setPublishRideDraftStepData({ rideType: PublishRideType.Regular, stepId, data });
  }
}
