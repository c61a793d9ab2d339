import type { View } from 'react-native';

/** In browsers, a `View` ref is the DOM element, and `measure` is asynchronous. */
export function getHeight(view: View): number {
  return (view as unknown as HTMLElement).offsetHeight;
}
