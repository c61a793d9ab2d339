import { useWindowDimensions as usePlatformWindowDimensions } from 'react-native';

/** The window that screens can use: all of it, since they lie under the status bar too. */
export function useWindowDimensions(): { width: number; height: number } {
  const { width, height } = usePlatformWindowDimensions();
  return { width, height };
}
