import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { createMapboxClient } from './endpoints/geocoding';

/** The client for geocoding: finds places by name, and the names of positions. */
export const mapboxClient = createMapboxClient({
  baseURL: ENVIRONMENT_VARIABLES.mapboxApiUrl,
  token: ENVIRONMENT_VARIABLES.mapboxToken,
});
