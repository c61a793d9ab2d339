import { getIdFromSlugId, toInteger } from '@/core/getIdFromSlugId';
import {
  SearchableRidesRideOwnerFilters,
  SearchableRidesRiderFilters,
  type SelectedFilters,
} from '@/queries/paged/filters';

/* Each function reads one segment of a path. A segment with a single space stands for a missing value. */

const parseConversationId = toInteger;

const parseRouteId = toInteger;

const parseIsListDisplayed = (text: string): boolean => text === 'true';

/** Reads a text like "all-finished": the owner's filter, then the carrier's. */
function parseSelectedFilters(text: string): SelectedFilters {
  const [owner, rider] = text.split('-');
  return {
    owner: Object.values(SearchableRidesRideOwnerFilters).find((filter) => filter === owner),
    rider: Object.values(SearchableRidesRiderFilters).find((filter) => filter === rider),
  };
}

export const CONVERSATION_SCREEN_PATH_OPTIONS = {
  path: 'conversation/:rideId/:conversationId',
  parse: { rideId: getIdFromSlugId, conversationId: parseConversationId },
};

export const RIDE_SCREEN_PATH_OPTIONS = { path: 'ride/:rideId', parse: { rideId: getIdFromSlugId } };

export const RIDE_PROPOSALS_AND_MATCHING_ROUTES_SCREEN_PATH_OPTIONS = {
  path: 'ride-proposals-and-matching-routes/:rideId/:initialTab',
  parse: { rideId: getIdFromSlugId },
};

export const USER_RELATED_RIDES_SCREEN_PATH_OPTIONS = {
  path: 'user-related-rides/:selectedFilters',
  parse: { selectedFilters: parseSelectedFilters },
  stringify: {
    selectedFilters: ({ owner = 'all', rider = 'all' }: SelectedFilters = {}) => `${owner}-${rider}`,
  },
};

export const RIDES_SEARCH_SCREEN_PATH_OPTIONS = {
  path: 'rides-search/:isListDisplayed/:routeId',
  parse: { isListDisplayed: parseIsListDisplayed, routeId: parseRouteId },
  stringify: { isListDisplayed: (isListDisplayed = false) => String(isListDisplayed) },
};

/** The type is fixed, so that no link can open the wizard with another one. */
export const PUBLISH_REGULAR_RIDE_SCREEN_PATH_OPTIONS = {
  path: 'publish-regular-ride',
  parse: { rideType: () => 'regular' },
};

/** The screens whose paths contain parameters. */
export const LINKING_CONFIG_COMPOSED_PATHS = {
  conversation: CONVERSATION_SCREEN_PATH_OPTIONS,
  ride: RIDE_SCREEN_PATH_OPTIONS,
  rideProposalsAndMatchingRoutes: RIDE_PROPOSALS_AND_MATCHING_ROUTES_SCREEN_PATH_OPTIONS,
  userRelatedRides: USER_RELATED_RIDES_SCREEN_PATH_OPTIONS,
  ridesSearch: RIDES_SEARCH_SCREEN_PATH_OPTIONS,
  publishRegularRide: PUBLISH_REGULAR_RIDE_SCREEN_PATH_OPTIONS,
};
