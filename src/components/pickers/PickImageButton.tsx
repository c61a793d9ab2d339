import { useTranslation } from '@/i18n/useTranslation';
import type { PickedImage } from '@/platform/picked-images';
import ImageIcon from '@assets/icons/image-plus.svg';
import { launchImageLibraryAsync } from 'expo-image-picker';
import type { ReactNode } from 'react';
import { Loading } from '../buttons/Loading';
import { PressableHighlight } from '../buttons/PressableHighlight';
import type { PressHandler } from '../buttons/usePressOnce';
import { SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import { AS_JPEG } from './CaptureOrPickImageModal';
import { usePicker } from './usePicker';

interface PickImageButtonProps {
  onPick: (image: PickedImage) => unknown;
  children?: ReactNode;
}

/** Lets the user choose one image from the device's library. */
export function PickImageButton({ onPick, children }: PickImageButtonProps) {
  const pickImage = async () => {
    const { assets } = await launchImageLibraryAsync({ ...AS_JPEG, mediaTypes: ['images'], quality: 1 });
    if (assets?.[0]) await onPick(assets[0]);
  };
  const { loading, onPress } = usePicker(pickImage);
  return (
    <PickImageButtonContent onPress={onPress}>
      {loading ? <Loading color="primary" /> : children}
    </PickImageButtonContent>
  );
}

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
