import { useTranslation } from '@/i18n/useTranslation';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Button } from '../buttons/Button';
import { useToast } from '../toast/useToast';
import type { PickerButtonProps } from './types';

const MAX_PICTURES = 5;

/** Takes up to five pictures from the device's library. */
export function PickImageFromLibraryButton({ onImageReception, pickerOptions, ...props }: PickerButtonProps) {
  const { t } = useTranslation('commons', {
    keyPrefix: 'captureOrPickImageModal.actions.pickImageFromLibraryButton',
  });
  const { showToast } = useToast();

  const pickImages = async () => {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsEditing: true,
      aspect: [1, 1],
      quality: 1,
      allowsMultipleSelection: true,
      selectionLimit: MAX_PICTURES,
      ...pickerOptions,
    });
    if (!assets) return;
    // Some systems let people choose as many as they like.
    if (assets.length > MAX_PICTURES) showToast({ type: 'error', title: t('max5Pictures') });
    assets.slice(0, MAX_PICTURES).forEach((image) => onImageReception(image));
  };

  return (
    <Button color="secondary" variant="contained" {...props} onPress={pickImages}>
      {t('label')}
    </Button>
  );
}
