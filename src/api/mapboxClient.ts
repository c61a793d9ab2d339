import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { createMapboxClient } from './createMapboxClient';

/** Finds places by name and names positions. */
export const mapboxClient = createMapboxClient({
  baseURL: ENVIRONMENT_VARIABLES.mapboxApiUrl,
  token: ENVIRONMENT_VARIABLES.mapboxToken,
});
