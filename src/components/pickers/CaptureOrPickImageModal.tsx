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

/** Converts the photos of iPhones to JPEG, because the server refuses documents in the iPhones' own format. */
export const AS_JPEG: ImagePickerOptions = { preferredAssetRepresentationMode: Representation.Compatible };

/** Called for one image after the other, in the order of the choice. Each call waits until the one before has ended. */
type OnImageReception = (image: PickedImage, isLast: boolean) => unknown;

interface CaptureOrPickImageModalProps {
  ref?: Ref<BottomModalHandle>;
  /** The component that opened the sheet must close it, at the latest after the last image. */
  onImageReception: OnImageReception;
  /**
   * Called before the camera or picker opens, so that its photos survive a restart of the app; see
   * `useAwaitedPictures`.
   */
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
    if (assets?.[0]) await onImageReception(assets[0], true);
  };

  const picker = usePicker(takePhoto, awaitPictures);
  return (
    <Button color="primary" variant="contained" {...props} {...picker}>
      {t('label')}
    </Button>
  );
}

const MAX_PICTURES = 5;

/** Lets the user choose up to five images from the device's library. */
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

  const pickImages = async () => {
    const { assets } = await launchImageLibraryAsync({
      ...AS_JPEG,
      mediaTypes: ['images'],
      allowsEditing: true,
      aspect: [1, 1],
      quality: 1,
      allowsMultipleSelection: true,
      selectionLimit: MAX_PICTURES,
      orderedSelection: true,
      ...pickerOptions,
    });
    if (!assets) return;
    // Limit the number of images here too, because some systems ignore `selectionLimit`.
    if (assets.length > MAX_PICTURES) showToast({ type: 'error', title: t('max5Pictures') });
    const images = assets.slice(0, MAX_PICTURES);
    for (const image of images) await onImageReception(image, image === images.at(-1));
  };

  const picker = usePicker(pickImages, awaitPictures);
  return (
    <Button color="secondary" variant="contained" {...props} {...picker}>
      {t('label')}
    </Button>
  );
}

interface PickerButtonProps extends Omit<ButtonProps, 'children' | 'onPress'> {
  onImageReception: OnImageReception;
  awaitPictures?: () => void;
  /** Override the button's own options. An option set to undefined removes the default. */
  pickerOptions?: ImagePickerOptions;
}
