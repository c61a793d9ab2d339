import { useTranslation } from '@/i18n/useTranslation';
import type { PickedImage } from '@/platform/picked-images/types';
import type { ImagePickerOptions } from 'expo-image-picker';
import type { Ref } from 'react';
import { SimpleBottomModal } from '../sheets/SimpleBottomModal';
import type { BottomModalHandle } from '../sheets/types';
import { CaptureNewImageButton } from './CaptureNewImageButton';
import { PickImageFromLibraryButton } from './PickImageFromLibraryButton';

export const WHOLE_PICTURES: ImagePickerOptions = { quality: 1, allowsEditing: false, aspect: undefined };

interface CaptureOrPickImageModalProps {
  ref?: Ref<BottomModalHandle>;
  /** Called for each picture; whoever opened the sheet closes it. */
  onImageReception: (image: PickedImage) => unknown;
}

export function CaptureOrPickImageModal({ ref, onImageReception }: CaptureOrPickImageModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'captureOrPickImageModal' });
  const buttonProps = { onImageReception, pickerOptions: WHOLE_PICTURES };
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
