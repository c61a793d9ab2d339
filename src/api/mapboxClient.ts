import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { createMapboxClient } from './endpoints/geocoding';

/** Finds places by name and names positions. */
export const mapboxClient = createMapboxClient({
  baseURL: ENVIRONMENT_VARIABLES.mapboxApiUrl,
  token: ENVIRONMENT_VARIABLES.mapboxToken,
});
