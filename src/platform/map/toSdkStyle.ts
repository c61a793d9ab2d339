import type { ShapeLayerStyle } from './types';

/** The phones' library writes "icon-image" as `iconImage`, and layout and paint in one. */
export function toSdkStyle({ layout, paint }: ShapeLayerStyle): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries({ ...layout, ...paint }).map(([name, value]) => [
      name.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase()),
      value,
    ]),
  );
}
