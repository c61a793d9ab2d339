import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { openUrl } from '@/components/page/openUrl';
import { useCopyText } from '@/components/toast/useCopyText';
import { useTranslation } from '@/i18n/useTranslation';
import { getPhoneLink } from '@/platform/systemLinks';

export const Scheme = { Tel: 'tel', SMS: 'sms' } as const;

/** A press calls the number or starts a text message, a long press copies the number. */
export function usePhoneNumberHandlers({
  phoneNumber,
  scheme = Scheme.Tel,
}: {
  phoneNumber: string;
  scheme?: (typeof Scheme)[keyof typeof Scheme];
}) {
  const { t } = useTranslation();
  const copyText = useCopyText();

  return {
    // Ignore a failure, as on a device without an app for calls.
    onPress: () => void openUrl(getPhoneLink(scheme, phoneNumber)).catch(() => {}),
    onLongPress: () => void copyText(phoneNumber, { type: 'info', title: t('phoneNumber.copied') }),
    longPressName: ACCESSIBILITY_NAMES.copy,
  };
}
