import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { Dots } from './Dots';

interface LoadingProps extends Omit<ActivityIndicatorProps, 'color'> {
  color?: ColorRole;
  variant?: 'default' | 'dots';
}

export function Loading({ color = 'primary', variant = 'default', ...props }: LoadingProps) {
  const { colors } = useTheme();
  return variant === 'dots' ? (
    <Dots color={color} />
  ) : (
    // Use `accessibilityLabel`: `ActivityIndicator` passes its properties to the native view, which ignores
    // `aria-label`.
    <ActivityIndicator
      accessible
      accessibilityLabel={ACCESSIBILITY_NAMES.loading}
      color={colors[color]}
      {...props}
    />
  );
}
