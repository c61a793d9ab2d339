import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { baseHeaders } from './baseHeaders';
import { createApiClient } from './createApiClient';

/** The one way to the marketplace's server. */
export const apiClient = createApiClient({
  baseURL: ENVIRONMENT_VARIABLES.apiUrl,
  baseOptions: { headers: baseHeaders },
});
