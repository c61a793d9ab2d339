import { useTheme } from '@/components/theme/useTheme';
import { operatingSystem } from '@/platform/system';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How far below the edge of the screen the header begins. */
export function useHeaderTop(): number {
  const { top } = useSafeAreaInsets();
  const { spacing } = useTheme();
  return operatingSystem === 'ios' ? top || spacing.m : top + spacing.s;
}
