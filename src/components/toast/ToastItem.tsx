import { withRise } from '@/platform/transitions';
import ErrorIcon from '@assets/icons/error.svg';
import InfoIcon from '@assets/icons/info.svg';
import SuccessIcon from '@assets/icons/success.svg';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../primitives/Box';
import { Pressable } from '../primitives/Pressable';
import { SHADOW_PROPS } from '../primitives/shadow';
import { type SvgComponent, SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { useWindowDimensions } from '../theme/useWindowDimensions';
import { useAnnouncement } from '../useAnnouncement';
import type { CurrentToast, ToastType } from './types';

const RisingPressable = withRise(Pressable);

interface ToastItemProps {
  toast: CurrentToast;
  dismissToast: () => void;
}

export function ToastItem({ toast, dismissToast }: ToastItemProps) {
  const { spacing } = useTheme();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  useAnnouncement([toast.title, toast.subTitle].filter(Boolean).join('\n'));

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

function ToastTitle({ children }: { children: string }) {
  return (
    <Text fontFamily="medium" color="highlighted" numberOfLines={4}>
      {children}
    </Text>
  );
}

function ToastSubtitle({ children }: { children: string }) {
  return (
    <Text variant="bodySmall" fontFamily="medium" numberOfLines={8} marginTop="xs">
      {children}
    </Text>
  );
}

const TOAST_TYPE_ICON_VECTORS: Record<ToastType, SvgComponent> = {
  info: InfoIcon,
  success: SuccessIcon,
  error: ErrorIcon,
};

const TOAST_TYPE_ICON_COLORS: Record<ToastType, ColorRole> = {
  info: 'toastTypeIconInfo',
  success: 'toastTypeIconSuccess',
  error: 'toastTypeIconError',
};

function ToastTypeIcon({ type }: { type: ToastType }) {
  return (
    <SvgIcon
      icon={TOAST_TYPE_ICON_VECTORS[type]}
      color={TOAST_TYPE_ICON_COLORS[type]}
      width={30}
      height={30}
    />
  );
}
