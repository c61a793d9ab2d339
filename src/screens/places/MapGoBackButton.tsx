import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { SHADOW_PROPS } from '@/components/primitives/shadow';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { useTranslation } from '@/i18n/useTranslation';
import GoBackIcon from '@assets/icons/go-back.svg';

const SIZE = 45;
const ICON_SIZE = 14;

/** Lies over maps that fill the screen. */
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
      <SvgIcon icon={GoBackIcon} width={ICON_SIZE} height={ICON_SIZE} color="primary" />
    </PressableHighlight>
  );
}
