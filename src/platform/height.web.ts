import type { View } from 'react-native';

/** Reads the height from the DOM element, which a `View` ref is in browsers: `measure` would be asynchronous. */
export function getHeight(view: View): number {
  return (view as unknown as HTMLElement).offsetHeight;
}
