import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { isFeatureFullyGeocoded } from '@/queries/places/placeParts';
import type { MainQueries } from '@/queries/ridesSearch/criteria';
import { z } from 'zod';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES } from '../../criteria/defaultValues';
import { MAIN_QUERIES_SCHEMA } from '../../criteria/schemas';

/** Forms tell a field that was emptied from one that was never set: the first holds null. */
export interface MainQueriesFormValues extends Omit<MainQueries, 'fromLocation' | 'toLocation'> {
  fromLocation?: GeocodedFeature | null;
  toLocation?: GeocodedFeature | null;
}

/** A waypoint that has been added but not chosen yet. */
export const EMPTY_WAYPOINT = {} as GeocodedFeature;

export function getMainQueriesFormValues(mainQueries: MainQueries | undefined): MainQueriesFormValues {
  const givenValues = Object.entries(mainQueries ?? {}).filter(([, value]) => value !== undefined);
  return { ...MAIN_QUERIES_FORM_DEFAULT_VALUES, ...Object.fromEntries(givenValues) };
}

export const MAIN_QUERIES_FORM_SCHEMA = z.preprocess(
  ({ fromLocation, toLocation, waypoints, ...values }: MainQueriesFormValues) => ({
    ...values,
    fromLocation: fromLocation ?? undefined,
    toLocation: toLocation ?? undefined,
    // Around a place the waypoints are out of sight: nobody could choose the missing one.
    waypoints:
      values.locationType === 'aroundLocation' ? waypoints.filter(isFeatureFullyGeocoded) : waypoints,
  }),
  MAIN_QUERIES_SCHEMA,
);
