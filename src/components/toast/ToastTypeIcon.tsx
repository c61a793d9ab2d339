import ErrorIcon from '@assets/icons/error.svg';
import InfoIcon from '@assets/icons/info.svg';
import SuccessIcon from '@assets/icons/success.svg';
import { type Drawing, SvgIcon } from '../primitives/SvgIcon';
import type { ColorRole } from '../theme/colors';
import type { ToastType } from './types';

const TOAST_TYPE_ICON_VECTORS: Record<ToastType, Drawing> = {
  info: InfoIcon,
  success: SuccessIcon,
  error: ErrorIcon,
};

const TOAST_TYPE_ICON_COLORS: Record<ToastType, ColorRole> = {
  info: 'toastTypeIconInfo',
  success: 'toastTypeIconSuccess',
  error: 'toastTypeIconError',
};

export function ToastTypeIcon({ type }: { type: ToastType }) {
  return (
    <SvgIcon
      icon={TOAST_TYPE_ICON_VECTORS[type]}
      color={TOAST_TYPE_ICON_COLORS[type]}
      width={30}
      height={30}
    />
  );
}
