import type { StyleSpecification } from 'maplibre-gl';
import type { MapSettings, ShapeLayerStyle } from './types';

/** Converts a layer's style for the native library, which has `iconImage` for "icon-image" and no layout and paint. */
export function toSdkStyle({ layout, paint }: ShapeLayerStyle): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries({ ...layout, ...paint }).map(([name, value]) => [
      name.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase()),
      value,
    ]),
  );
}

/**
 * Phones load the letters of a map from the service. Without a URL for them, layers with texts do not render at all. The
 * service has only its default fonts, so the style's own are removed.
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
