import { withRise } from '@/platform/transitions';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../primitives/Box';
import { Pressable } from '../primitives/Pressable';
import { SHADOW_PROPS } from '../primitives/shadow';
import { useTheme } from '../theme/useTheme';
import { useWindowDimensions } from '../theme/useWindowDimensions';
import type { CurrentToast } from './types';
import { ToastSubtitle } from './ToastSubtitle';
import { ToastTitle } from './ToastTitle';
import { ToastTypeIcon } from './ToastTypeIcon';

const RisingPressable = withRise(Pressable);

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
    <RisingPressable
      role="alert"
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
    </RisingPressable>
  );
}
