import { useTranslation } from '@/i18n/useTranslation';
import ImageIcon from '@assets/icons/image-plus.svg';
import type { ReactNode } from 'react';
import { PressableHighlight } from '../buttons/PressableHighlight';
import type { PressHandler } from '../buttons/usePressOnce';
import { SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';

const ICON_SIZE = 30;

interface PickImageButtonContentProps {
  onPress: PressHandler;
  children?: ReactNode;
}

export function PickImageButtonContent({ onPress, children }: PickImageButtonContentProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'pickImageButton' });
  return (
    <PressableHighlight
      alignItems="center"
      justifyContent="center"
      padding="m"
      borderRadius="s"
      borderWidth={1}
      borderColor="primary"
      onPress={onPress}
    >
      <SvgIcon icon={ImageIcon} width={ICON_SIZE} height={ICON_SIZE} color="primary" marginBottom="s" />
      {children || <Text color="primary">{t('label')}</Text>}
    </PressableHighlight>
  );
}
