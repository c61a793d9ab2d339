import { operatingSystem } from '@/platform/system';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme/useTheme';
import { getSheetInsets } from './getSheetInsets';

export function useSheetInsets(withPadding: boolean) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return withPadding ? getSheetInsets({ operatingSystem, safeAreaBottom: bottom, spacing }) : undefined;
}
