import type { View } from 'react-native';

/** In a browser a view is the element itself, and "measure" would answer later. */
export function getHeight(view: View): number {
  return (view as unknown as HTMLElement).offsetHeight;
}
