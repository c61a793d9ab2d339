import type { StyleSpecification } from 'maplibre-gl';
import type { MapSettings, ShapeLayerStyle } from './types';

/** The phones' library writes "icon-image" as `iconImage`, and layout and paint in one. */
export function toSdkStyle({ layout, paint }: ShapeLayerStyle): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries({ ...layout, ...paint }).map(([name, value]) => [
      name.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase()),
      value,
    ]),
  );
}

/**
 * Browsers draw the letters of a map by themselves. Phones take them from the service, and without them leave out all that
 * a layer with texts would show, its pictures too. The service has its usual fonts only.
 */
export function withHostedLetters(
  { layers, ...style }: StyleSpecification,
  { token, apiUrl }: MapSettings,
): StyleSpecification {
  return {
    glyphs: `${apiUrl}/fonts/v1/mapbox/{fontstack}/{range}.pbf?access_token=${encodeURIComponent(token)}`,
    ...style,
    layers: layers.map((layer) =>
      layer.type === 'symbol' ? { ...layer, layout: { ...layer.layout, 'text-font': undefined } } : layer,
    ),
  };
}
