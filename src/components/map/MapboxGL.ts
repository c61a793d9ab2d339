import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { createMapLibrary } from '@/platform/map';

const { mapboxApiUrl, mapboxToken } = ENVIRONMENT_VARIABLES;

/** Set up once, when the first map is drawn. All that is drawn on a map comes from here. */
export const MapboxGL = createMapLibrary({ token: mapboxToken, apiUrl: mapboxApiUrl });
