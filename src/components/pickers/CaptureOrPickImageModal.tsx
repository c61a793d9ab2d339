import { useTranslation } from '@/i18n/useTranslation';
import type { PickedImage } from '@/platform/picked-images';
import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker';
import type { Ref } from 'react';
import { Button, type ButtonProps } from '../buttons/Button';
import { SimpleBottomModal } from '../sheets/SimpleBottomModal';
import type { BottomModalHandle } from '../sheets/types';
import { useToast } from '../toast/useToast';
import { usePicker } from './usePicker';

export const WHOLE_PICTURES: ImagePickerOptions = { quality: 1, allowsEditing: false, aspect: undefined };

/** iPhones keep their pictures in a format that few others read, and papers are refused in. */
export const AS_JPEG: ImagePickerOptions = { preferredAssetRepresentationMode: Representation.Compatible };

interface CaptureOrPickImageModalProps {
  ref?: Ref<BottomModalHandle>;
  /** Called for each picture; whoever opened the sheet closes it. */
  onImageReception: (image: PickedImage) => unknown;
  /** See `useAwaitedPictures`. */
  awaitPictures?: () => void;
}

export function CaptureOrPickImageModal({ ref, ...pickerProps }: CaptureOrPickImageModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'captureOrPickImageModal' });
  const buttonProps = { ...pickerProps, pickerOptions: WHOLE_PICTURES };
  return (
    <SimpleBottomModal
      ref={ref}
      name="capture-or-pick-image"
      title={t('title')}
      actions={
        <>
          <PickImageFromLibraryButton {...buttonProps} marginBottom="s" />
          <CaptureNewImageButton {...buttonProps} />
        </>
      }
    />
  );
}

/** Takes a photo with the device's camera. */
export function CaptureNewImageButton({
  onImageReception,
  awaitPictures,
  pickerOptions,
  ...props
}: PickerButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'captureOrPickImageModal.actions.captureNewImage' });
  const { showToast } = useToast();
  const runPicker = usePicker(awaitPictures);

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
    <Button color="primary" variant="contained" {...props} onPress={() => runPicker(takePhoto)}>
      {t('label')}
    </Button>
  );
}

const MAX_PICTURES = 5;

/** Takes up to five pictures from the device's library. */
export function PickImageFromLibraryButton({
  onImageReception,
  awaitPictures,
  pickerOptions,
  ...props
}: PickerButtonProps) {
  const { t } = useTranslation('commons', {
    keyPrefix: 'captureOrPickImageModal.actions.pickImageFromLibraryButton',
  });
  const { showToast } = useToast();
  const runPicker = usePicker(awaitPictures);

  const pickImages = async () => {
    const { assets } = await launchImageLibraryAsync({
      ...AS_JPEG,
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
    <Button color="secondary" variant="contained" {...props} onPress={() => runPicker(pickImages)}>
      {t('label')}
    </Button>
  );
}

interface PickerButtonProps extends Omit<ButtonProps, 'children' | 'onPress'> {
  onImageReception: (image: PickedImage) => unknown;
  awaitPictures?: () => void;
  /** Stronger than the button's own; a setting without a value removes the default. */
  pickerOptions?: ImagePickerOptions;
}
