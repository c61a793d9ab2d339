import { operatingSystem } from '@/platform/system';
import type { DeviceClass } from './theme';
import { useTheme } from './useTheme';
import { useWindowDimensions } from './useWindowDimensions';

/** Whether to use the tablet layouts. Android tablets get the phone layouts. */
export function useIsTablet(): boolean {
  const isWideEnough = useIsDevice('tablet');
  return operatingSystem === 'ios' && isWideEnough;
}

/** Whether the window is at least as wide as the smallest device of this class. */
function useIsDevice(deviceClass: DeviceClass): boolean {
  const { width } = useWindowDimensions();
  const { breakpoints } = useTheme();
  return width >= breakpoints[deviceClass];
}
