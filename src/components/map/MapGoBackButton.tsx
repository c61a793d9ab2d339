import { useTranslation } from '@/i18n/useTranslation';
import GoBackIcon from '@assets/icons/go-back.svg';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { SHADOW_PROPS } from '../primitives/shadow';
import { SvgIcon } from '../primitives/SvgIcon';

const SIZE = 45;

/** The back button on maps that fill the screen. */
export function MapGoBackButton({ style, ...props }: Omit<PressableHighlightProps, 'children'>) {
  const { t } = useTranslation();
  return (
    <PressableHighlight
      aria-label={t('goBack')}
      width={SIZE}
      height={SIZE}
      alignItems="center"
      justifyContent="center"
      backgroundColor="white"
      {...SHADOW_PROPS}
      style={[{ borderRadius: SIZE / 2 }, style]}
      {...props}
    >
      <SvgIcon icon={GoBackIcon} color="primary" />
    </PressableHighlight>
  );
}
