/** How long the criteria take to leave when a ride is focused. */
export const RIDES_SEARCH_HEADER_TRANSITIONS_DURATION = 500;
