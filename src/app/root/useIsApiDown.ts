import { log } from '@/core/log';
import { SERVER_URL } from '@/core/settings';
import { endInTime, NoAnswerError } from '@/platform/endInTime';
import { waitingTime } from '@/platform/waiting-time';
import { useQuery } from '@tanstack/react-query';

export const USE_IS_API_DOWN_QUERY_KEY = 'USE_IS_API_DOWN';

/** A server that answers with an error status is down. If the server cannot be reached, rejects with a `NoAnswerError`. */
export async function queryIsApiDown(): Promise<boolean> {
  log('queryIsApiDown', 'Verifying API status...');
  const { ok } = await endInTime((signal) => fetch(SERVER_URL, { signal })).catch((error: unknown) => {
    throw new NoAnswerError(String(error));
  });
  log('queryIsApiDown', ok ? 'Api is up and running.' : 'Api is down.');
  return !ok;
}

/** How often to look for the server while the device says that it is offline, in milliseconds. */
const TIME_BETWEEN_TRIES = 2000;

export function useIsApiDown({ isOffline }: { isOffline: boolean }) {
  return useQuery({
    queryKey: [USE_IS_API_DOWN_QUERY_KEY],
    queryFn: queryIsApiDown,
    retry: false,
    refetchInterval: isOffline && waitingTime(TIME_BETWEEN_TRIES),
  });
}
