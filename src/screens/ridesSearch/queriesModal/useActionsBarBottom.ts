import { useTheme } from '@/components/theme/useTheme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How far above the edge of the screen the actions of a criteria form stand. */
export function useActionsBarBottom(): number {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return bottom || spacing.m;
}
