import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { createMapLibrary } from '@/platform/map';

const { mapboxApiUrl, mapboxToken } = ENVIRONMENT_VARIABLES;

/** The components for maps and their layers, set up when the first map loads this file. */
export const MapboxGL = createMapLibrary({ token: mapboxToken, apiUrl: mapboxApiUrl });
