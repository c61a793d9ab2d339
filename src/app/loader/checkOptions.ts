/** The checks at start run once for the life of the process. */
export const CHECK_OPTIONS = {
  retry: false,
  staleTime: 'static',
  refetchOnMount: false,
  refetchOnReconnect: false,
} as const;

export type CheckOptions = typeof CHECK_OPTIONS;
