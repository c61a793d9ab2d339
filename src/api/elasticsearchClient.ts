import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { createElasticsearchClient } from './endpoints/searchIndex';

/** Reads the search index, without the session's headers. */
export const elasticsearchClient = createElasticsearchClient({
  baseURL: ENVIRONMENT_VARIABLES.elasticSearchUrl,
});
