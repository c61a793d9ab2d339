import type { RequestParameters } from 'maplibre-gl';
import type { MapSettings } from './types';

/** The API paths of the service's "mapbox://" addresses. The first match wins. */
const PLACES: [address: RegExp, path: string][] = [
  [/^mapbox:\/\/styles\/(.+)$/, '/styles/v1/$1'],
  [/^mapbox:\/\/sprites\/([^/@.]+\/[^/@.]+)(.*)$/, '/styles/v1/$1/sprite$2'],
  [/^mapbox:\/\/fonts\/(.+)$/, '/fonts/v1/$1'],
  [/^mapbox:\/\/([^/]+)$/, '/v4/$1.json'],
];

/** Turns the addresses in a hosted style into URLs, which the browser's map needs. Only the service gets the token. */
export function createRequestTransform({ token, apiUrl }: MapSettings) {
  return (address: string): RequestParameters => {
    const place = PLACES.find(([pattern]) => pattern.test(address));
    const url = place ? `${apiUrl}${address.replace(...place)}` : address;
    if (!url.startsWith(`${apiUrl}/`) || /[?&]access_token=/.test(url)) return { url };
    return { url: `${url}${url.includes('?') ? '&' : '?'}access_token=${encodeURIComponent(token)}` };
  };
}
