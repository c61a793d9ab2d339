import { getErrorFromResponse } from '../getErrorFromResponse';
import type { Ride } from '../records/ride';
import type { RideObjectSuggestion } from '../records/rideObject';
import { defineEndpoints } from '../transport/defineEndpoints';
import { addMonitor, addRequestTransform } from '../transport/fetchHooks';
import { createHeaderStore } from '../transport/headers';
import type {
  ApiResponse,
  ClientConfig,
  ClientContext,
  PageArguments,
  RequestOptions,
} from '../transport/types';

export function createElasticsearchClient(config: ClientConfig) {
  const headerStore = createHeaderStore(config.baseOptions?.headers);

  return {
    endpoints: { rides: createSearchIndexEndpoints({ ...config, getHeaders: headerStore.getHeaders }) },
    instance: { ...headerStore, addMonitor, addRequestTransform },
  };
}

interface IndexQuery {
  index: 'rides' | 'ride_object_suggestions';
  body: object;
}

interface IndexAnswer<Document> {
  hits: { total: { value: number }; hits: { _source: Document }[] };
}

const searchIndex = defineEndpoints(
  ({ post }) =>
    <Document>({ index, body }: IndexQuery, options?: RequestOptions) =>
      post<IndexAnswer<Document>>(`/${index}/_search`, { payload: body, options }),
);

/** Unlike the marketplace's endpoints, these return the documents themselves and reject when the index refuses. */
const createSearchIndexEndpoints = (context: ClientContext) => ({
  getRideObjectSuggestions: async (
    text: string,
    options?: RequestOptions,
  ): Promise<RideObjectSuggestion[]> => {
    const response = await searchIndex(context)<RideObjectSuggestion>(
      {
        index: 'ride_object_suggestions',
        body: {
          from: 0,
          size: 100,
          query: {
            bool: { filter: [{ multi_match: { type: 'phrase_prefix', query: text, lenient: true } }] },
          },
          sort: [{ score: { order: 'desc' } }],
        },
      },
      options,
    );
    return getDocuments(response).documents;
  },

  /** Returns a user's rides that can still be picked up, soonest first. */
  paginateUserRides: async (
    { userId, page, perPage }: PageArguments & { userId: number },
    options?: RequestOptions,
  ): Promise<{ total: number; rides: Ride[] }> => {
    const response = await searchIndex(context)<Ride>(
      {
        index: 'rides',
        body: {
          from: (page - 1) * perPage,
          size: perPage,
          sort: [{ to_pickup_date: { order: 'asc' } }],
          query: {
            bool: {
              filter: { range: { to_pickup_date: { gte: 'now' } } },
              must: [
                { match: { owner_id: userId } },
                { bool: { should: [{ term: { state: 'published' } }, { term: { state: 'standby' } }] } },
              ],
            },
          },
        },
      },
      options,
    );
    const { total, documents } = getDocuments(response);
    return { total, rides: documents };
  },
});

function getDocuments<Document>(response: ApiResponse<IndexAnswer<Document>>) {
  if (!response.ok) throw getErrorFromResponse(response);
  const { total, hits } = response.data.hits;
  return { total: total.value, documents: hits.map((hit) => hit._source) };
}
