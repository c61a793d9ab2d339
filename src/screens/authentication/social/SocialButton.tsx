import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { useTranslation } from '@/i18n/useTranslation';
import { SOCIAL_BUTTONS_DATA, type SocialButtonsPlatform } from './socialButtonsData';

export const SOCIAL_BUTTON_DIMENSION = 45;
const SOCIAL_BUTTON_ICON_DIMENSION = 20;

interface SocialButtonProps extends PressableHighlightProps {
  platform: SocialButtonsPlatform;
}

export function SocialButton({ platform, ...props }: SocialButtonProps) {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.email' });
  const { name, icon, backgroundColor, iconColor, borderColor } = SOCIAL_BUTTONS_DATA[platform];

  return (
    <PressableHighlight
      aria-label={t('oAuthTitle', { provider: name })}
      width={SOCIAL_BUTTON_DIMENSION}
      height={SOCIAL_BUTTON_DIMENSION}
      borderRadius="l"
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      {...(borderColor && { borderColor, borderWidth: 1 })}
      {...props}
    >
      <SvgIcon
        icon={icon}
        width={SOCIAL_BUTTON_ICON_DIMENSION}
        height={SOCIAL_BUTTON_ICON_DIMENSION}
        color={iconColor}
      />
    </PressableHighlight>
  );
}
