import { useWindowDimensions } from 'react-native';
import { FadeInDown, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedPressable } from '../primitives/AnimatedPressable';
import { Box } from '../primitives/Box';
import { SHADOW_PROPS } from '../primitives/shadow';
import { useTheme } from '../theme/useTheme';
import type { CurrentToast } from './types';
import { ToastSubtitle } from './ToastSubtitle';
import { ToastTitle } from './ToastTitle';
import { ToastTypeIcon } from './ToastTypeIcon';

interface ToastItemProps {
  toast: CurrentToast;
  dismissToast: () => void;
}

export function ToastItem({ toast, dismissToast }: ToastItemProps) {
  const { spacing } = useTheme();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();

  const handlePress = () => {
    toast.onPress?.();
    dismissToast();
  };

  return (
    <AnimatedPressable
      role="alert"
      entering={FadeInDown.springify().mass(0.75)}
      exiting={FadeOutUp}
      onPress={handlePress}
      position="absolute"
      zIndex="front"
      top={top + spacing.s}
      left={spacing.m}
      width={width - 2 * spacing.m}
      flexDirection="row"
      alignItems="center"
      padding="m"
      borderRadius="s"
      backgroundColor="toastBackground"
      {...SHADOW_PROPS}
      shadowOpacity={0.15}
    >
      <ToastTypeIcon type={toast.type} />
      <Box flex={1} marginLeft="m">
        <ToastTitle>{toast.title}</ToastTitle>
        {toast.subTitle ? <ToastSubtitle>{toast.subTitle}</ToastSubtitle> : null}
      </Box>
    </AnimatedPressable>
  );
}
