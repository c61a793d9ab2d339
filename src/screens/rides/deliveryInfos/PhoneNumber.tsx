import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { IconButton } from '@/components/buttons/IconButton';
import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import type { SvgComponent } from '@/components/primitives/SvgIcon';
import { Scheme, usePhoneNumberHandlers } from './usePhoneNumberHandlers';

interface PhoneNumberProps extends Omit<PressableHighlightProps, 'onPress' | 'onLongPress'> {
  phoneNumber: string;
  scheme?: (typeof Scheme)[keyof typeof Scheme];
  /** Shows a round button with this icon instead of `children`. */
  icon?: SvgComponent;
}

/** Calls a number or starts a text message. A long press copies the number. */
export function PhoneNumber({
  phoneNumber,
  scheme = Scheme.Tel,
  icon,
  children,
  ...props
}: PhoneNumberProps) {
  const handlers = usePhoneNumberHandlers({ phoneNumber, scheme });
  const action = scheme === Scheme.Tel ? ACCESSIBILITY_NAMES.call : ACCESSIBILITY_NAMES.writeTextMessage;

  return icon ? (
    <IconButton
      icon={icon}
      color="secondary"
      aria-label={`${action} ${phoneNumber}`}
      {...handlers}
      {...props}
    />
  ) : (
    <PressableHighlight hitSlop={{ top: 3, bottom: 3 }} {...handlers} {...props}>
      {children}
    </PressableHighlight>
  );
}
