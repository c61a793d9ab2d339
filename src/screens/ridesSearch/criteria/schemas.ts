/*
 * Describes with zod which values the search forms accept. Small schemas for radius, vehicle,
 * price and frequency are combined into those for the main criteria, the filters and a route. A
 * search may leave its places and vehicle open, whereas a route must name them, depending on its
 * location type and the carrier's role.
 */
import { FORMATS } from '@/api/enumerations/objects';
import { PRO_VEHICLES, RIDES_SEARCH_VEHICLES } from '@/api/enumerations/routes';
import { USER_ROLES } from '@/api/enumerations/users';
import { LOCATION_TYPES } from '@/queries/ridesSearch/criteria';
import { GEOCODED_FEATURE_SCHEMA } from '@/screens/places/geocodedFeatureSchema';
import { z } from 'zod';

const weekDaysSchema = z.array(z.number());

/** Kilometres. */
export const RADIUS_SCHEMA = z.object({
  onRouteRadius: z.number().positive(),
  aroundLocationRadius: z.number().positive(),
});

/**
 * Both places may be missing, but an entry in waypoints must be a full place: [{}] fails at
 * waypoints.0.id. A radius of 0.5 passes and 0 doesn't.
 */
export const MAIN_QUERIES_SCHEMA = z.object({
  locationType: z.enum(LOCATION_TYPES),
  fromLocation: GEOCODED_FEATURE_SCHEMA.optional(),
  toLocation: GEOCODED_FEATURE_SCHEMA.optional(),
  waypoints: z.array(GEOCODED_FEATURE_SCHEMA),
  ...RADIUS_SCHEMA.shape,
});

export const RIDES_SEARCH_QUERIES_MODE_OF_TRANSPORT_SCHEMA = z.object({
  vehicleType: z.enum(RIDES_SEARCH_VEHICLES).optional(),
  format: z.enum(FORMATS).optional(),
  vehicleVolume: z.enum(PRO_VEHICLES).optional(),
  vehicleAvailableVolume: z.number().nullish(),
});

export const MINIMUM_ASKING_PRICE_SCHEMA = z.object({ minimumAskingPrice: z.number().nullish() });

/**
 * Both sides of an intersection check the same values, and their results are merged. The union
 * picks its branch by frequencyType: 'once' needs a start date and can do without days,
 * 'recurring' needs at least one day and can do without a date. An object schema drops keys it
 * doesn't know, so a new field must be declared on one of the sides to survive parsing.
 */
export const FREQUENCY_SCHEMA = z.intersection(
  z.object({ endDate: z.date().optional(), toWeekDays: weekDaysSchema.optional() }),
  z.discriminatedUnion('frequencyType', [
    z.object({
      frequencyType: z.literal('once'),
      startDate: z.date(),
      fromWeekDays: weekDaysSchema.optional(),
    }),
    z.object({
      frequencyType: z.literal('recurring'),
      startDate: z.date().optional(),
      fromWeekDays: weekDaysSchema.min(1),
    }),
  ]),
);

/**
 * This stays a plain object because ROUTE_QUERIES_SCHEMA spreads its shape, which an intersection
 * doesn't have.
 */
const modeOfTransportAndPriceSchema = z.object({
  ...RIDES_SEARCH_QUERIES_MODE_OF_TRANSPORT_SCHEMA.shape,
  ...MINIMUM_ASKING_PRICE_SCHEMA.shape,
});

export const RIDES_SEARCH_FILTERS_SCHEMA = z.intersection(modeOfTransportAndPriceSchema, FREQUENCY_SCHEMA);

/**
 * The starting place is required either way; the destination is required just for 'onRoute'.
 */
export const ROUTE_QUERIES_LOCATIONS_SCHEMA = z.intersection(
  z.object({ fromLocation: GEOCODED_FEATURE_SCHEMA, waypoints: z.array(GEOCODED_FEATURE_SCHEMA) }),
  z.discriminatedUnion('locationType', [
    z.object({
      locationType: z.literal('aroundLocation'),
      toLocation: GEOCODED_FEATURE_SCHEMA.optional(),
    }),
    z.object({ locationType: z.literal('onRoute'), toLocation: GEOCODED_FEATURE_SCHEMA }),
  ]),
);

/** What a carrier must say about the vehicle depends on who they are. */
export const ROUTE_QUERIES_MODE_OF_TRANSPORT_SCHEMA = z.discriminatedUnion('role', [
  z.object({
    role: z.literal('customer'),
    vehicleType: z.enum(RIDES_SEARCH_VEHICLES),
    format: z.enum(FORMATS),
  }),
  z.object({
    role: z.literal('company_owner'),
    vehicleVolume: z.enum(PRO_VEHICLES),
    vehicleAvailableVolume: z.number(),
  }),
  z.object({ role: z.enum(USER_ROLES).exclude(['customer', 'company_owner']).optional() }),
]);

/**
 * The stricter side wins. A vehicleAvailableVolume of null passes the general vehicle fields, but
 * the branch for 'company_owner' wants a number, so the route is refused.
 */
export const ROUTE_QUERIES_SCHEMA = z.intersection(
  z.intersection(
    z.object({ ...RADIUS_SCHEMA.shape, ...modeOfTransportAndPriceSchema.shape }),
    ROUTE_QUERIES_LOCATIONS_SCHEMA,
  ),
  z.intersection(ROUTE_QUERIES_MODE_OF_TRANSPORT_SCHEMA, FREQUENCY_SCHEMA),
);

/**
 * safeParse reports a failure in its result instead of throwing; the parsed values are dropped.
 */
export function areFormValuesValid({ values, schema }: { values: unknown; schema: z.ZodType }): boolean {
  return schema.safeParse(values).success;
}
