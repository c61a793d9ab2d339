import { elasticsearchClient } from '@/api/elasticsearchClient';
import type { RideObjectSuggestion } from '@/api/records/rideObject';
import { log } from '@/core/log';
import type { WithQueryOptions } from '@/queries/queryOptions';
import { useQuery } from '@tanstack/react-query';

export const USE_RIDE_OBJECT_SUGGESTIONS_QUERY_KEY = 'USE_RIDE_OBJECT_SUGGESTIONS';

export async function queryRideObjectSuggestions(search: string): Promise<RideObjectSuggestion[]> {
  log('queryRideObjectSuggestions', 'Fetching ride objet suggestions... Search:', search);
  const suggestions = await elasticsearchClient.endpoints.rides.getRideObjectSuggestions(search);
  log('queryRideObjectSuggestions', 'Received ride object suggestions.');
  return suggestions;
}

export function useRideObjectSuggestions({ search, options }: { search: string } & WithQueryOptions) {
  return useQuery({
    queryKey: [USE_RIDE_OBJECT_SUGGESTIONS_QUERY_KEY, { search }],
    queryFn: () => queryRideObjectSuggestions(search),
    ...options,
  });
}
