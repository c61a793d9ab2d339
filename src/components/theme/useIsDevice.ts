import type { DeviceClass } from './theme';
import { useTheme } from './useTheme';
import { useWindowDimensions } from './useWindowDimensions';

/** Whether the window is at least as wide as the smallest of that class. */
export function useIsDevice(deviceClass: DeviceClass): boolean {
  const { width } = useWindowDimensions();
  const { breakpoints } = useTheme();
  return width >= breakpoints[deviceClass];
}
