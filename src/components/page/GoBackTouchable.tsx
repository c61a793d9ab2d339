import { useTranslation } from '@/i18n/useTranslation';
import GoBackIcon from '@assets/icons/go-back.svg';
import { useNavigation } from '@react-navigation/native';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { SvgIcon } from '../primitives/SvgIcon';

const ICON_SIZE = 15;

export function GoBackTouchable({ onPress, ...props }: Omit<PressableHighlightProps, 'children'>) {
  const { t } = useTranslation();
  const navigation = useNavigation();

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <PressableHighlight
      aria-label={t('goBack')}
      hitSlop={50}
      marginRight="m"
      onPress={onPress ?? goBack}
      {...props}
    >
      <SvgIcon icon={GoBackIcon} width={ICON_SIZE} height={ICON_SIZE} color="screenHeaderGoBackIcon" />
    </PressableHighlight>
  );
}
