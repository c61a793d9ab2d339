import { useTranslation } from '@/i18n/useTranslation';
import type { PickedImage } from '@/platform/picked-images';
import { type Ref, useRef } from 'react';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import { Button } from '../buttons/Button';
import { PressableHighlight } from '../buttons/PressableHighlight';
import { Image } from '../images/Image';
import { Text } from '../primitives/Text';
import { SimpleBottomModal } from '../sheets/SimpleBottomModal';
import type { BottomModalHandle } from '../sheets/types';
import { PickImageButton } from './PickImageButton';

const SIZE = 80;

interface ImagesPickerImageProps {
  uri: string;
  onRemove: () => unknown;
  /** Called with another image. The owner closes the sheet when that image is ready to replace this one. */
  onUpdate: (image: PickedImage, closeSheet: () => void) => unknown;
}

/** An image that the user has chosen. A press opens a sheet to replace or remove it. */
export function ImagesPickerImage({ uri, onRemove, onUpdate }: ImagesPickerImageProps) {
  const modal = useRef<BottomModalHandle>(null);

  const handleRemoval = () => {
    modal.current?.dismiss();
    onRemove();
  };
  const handleUpdate = (image: PickedImage) => onUpdate(image, () => modal.current?.dismiss());

  return (
    <>
      <PressableHighlight
        aria-label={ACCESSIBILITY_NAMES.pickedImage}
        width={SIZE}
        height={SIZE}
        borderRadius="s"
        backgroundColor="placeholder"
        onPress={() => modal.current?.present()}
      >
        {/* Without this, a copy of the picture would stay in the disk cache, also of an identity card. */}
        <Image source={{ uri }} cachePolicy="none" width="100%" height="100%" borderRadius="s" />
      </PressableHighlight>
      <ImagesPickerImageModal ref={modal} onRemove={handleRemoval} onUpdate={handleUpdate} />
    </>
  );
}

interface ImagesPickerImageModalProps {
  ref?: Ref<BottomModalHandle>;
  onRemove: () => unknown;
  onUpdate: (image: PickedImage) => unknown;
}

function ImagesPickerImageModal({ ref, onRemove, onUpdate }: ImagesPickerImageModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'imagesPicker.imageModal' });
  return (
    <SimpleBottomModal
      ref={ref}
      name="images-picker-image"
      title={t('title')}
      actions={
        <>
          <Button variant="outlined" color="error" marginBottom="s" onPress={onRemove}>
            {t('actions.remove')}
          </Button>
          <PickImageButton onPick={onUpdate}>
            <Text color="primary">{t('actions.update')}</Text>
          </PickImageButton>
        </>
      }
    />
  );
}
