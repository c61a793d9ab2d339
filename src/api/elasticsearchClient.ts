import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { createElasticsearchClient } from './endpoints/searchIndex';

/** The client for the search index. Its requests do not contain the session's headers. */
export const elasticsearchClient = createElasticsearchClient({
  baseURL: ENVIRONMENT_VARIABLES.elasticSearchUrl,
});
