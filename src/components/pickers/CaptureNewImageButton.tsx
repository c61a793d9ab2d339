import { useTranslation } from '@/i18n/useTranslation';
import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { Button } from '../buttons/Button';
import { useToast } from '../toast/useToast';
import type { PickerButtonProps } from './types';

/** Takes a photo with the device's camera. */
export function CaptureNewImageButton({ onImageReception, pickerOptions, ...props }: PickerButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'captureOrPickImageModal.actions.captureNewImage' });
  const { showToast } = useToast();

  const takePhoto = async () => {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) {
      showToast({ type: 'error', title: t('cameraAccessNotAllowed') });
      return;
    }
    const { assets } = await launchCameraAsync({
      mediaTypes: ['images'],
      allowsEditing: true,
      aspect: [1, 1],
      quality: 1,
      ...pickerOptions,
    });
    if (assets?.[0]) onImageReception(assets[0]);
  };

  return (
    <Button color="primary" variant="contained" {...props} onPress={takePhoto}>
      {t('label')}
    </Button>
  );
}
