/** The query options of the checks at start, which run once until the app is closed. */
export const CHECK_OPTIONS = {
  retry: false,
  staleTime: 'static',
  refetchOnMount: false,
  refetchOnReconnect: false,
} as const;

export type CheckOptions = typeof CHECK_OPTIONS;
