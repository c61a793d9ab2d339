import { KeyboardAvoidingView } from '@/platform/keyboard';
import { operatingSystem } from '@/platform/system';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';

/** The container of screens that consist of a search field and its results. */
export function SearchModalContainer({ style, children, ...props }: BoxProps) {
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const paddingTop = operatingSystem === 'ios' ? spacing.l : top + spacing.m;
  return (
    <Box flex={1} backgroundColor="background" style={[{ paddingTop }, style]} {...props}>
      <KeyboardAvoidingView style={{ flex: 1 }}>{children}</KeyboardAvoidingView>
    </Box>
  );
}
