import { useWindowDimensions as usePlatformWindowDimensions } from 'react-native';

/** The size of the whole window, because screens extend behind the status bar. */
export function useWindowDimensions(): { width: number; height: number } {
  const { width, height } = usePlatformWindowDimensions();
  return { width, height };
}
