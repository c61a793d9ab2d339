import { useTranslation } from '@/i18n/useTranslation';
import type { PickedImage } from '@/platform/picked-images/types';
import type { Ref } from 'react';
import { Button } from '../buttons/Button';
import { Text } from '../primitives/Text';
import { SimpleBottomModal } from '../sheets/SimpleBottomModal';
import type { BottomModalHandle } from '../sheets/types';
import { PickImageButton } from './PickImageButton';

export interface ImagesPickerImageModalProps {
  ref?: Ref<BottomModalHandle>;
  onRemove: () => unknown;
  onUpdate: (image: PickedImage) => unknown;
}

export function ImagesPickerImageModal({ ref, onRemove, onUpdate }: ImagesPickerImageModalProps) {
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
