import { HORIZONTAL } from '@/components/lists/horizontal';
import { CaptureOrPickImageModal } from '@/components/pickers/CaptureOrPickImageModal';
import {
  checkIsImageIsOfAcceptableSize,
  type FileSizeLimits,
  useMinMaxFileSizeToast,
} from '@/components/pickers/fileSizes';
import { ImagesPickerImage } from '@/components/pickers/ImagesPickerImage';
import { PickImageButtonContent } from '@/components/pickers/PickImageButton';
import { shrinkImage } from '@/components/pickers/sendPickedFiles';
import { useAwaitedPictures } from '@/components/pickers/useAwaitedPictures';
import { Box, type BoxProps } from '@/components/primitives/Box';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import { keptPhotos } from '@/platform/kept-photos';
import type { PickedImage } from '@/platform/picked-images';
import { useRef } from 'react';
import { type FieldValues, useFieldArray, useFormContext } from 'react-hook-form';
import { ScrollView } from 'react-native';
import type { FieldName } from './fieldName';
import { type FieldError, FormField } from './FormField';
import { useFieldError } from './useFieldError';

const MAX_IMAGES = 5;

/**
 * The error of the whole list, or one error for each picture. When this field is validated alone, the form library
 * returns an array that has the error of the whole list as `root`.
 */
type PicturesError = FieldError | (FieldError[] & { root?: FieldError });

interface ControlledImagesPickerProps<Values extends FieldValues>
  extends Omit<BoxProps, 'children'>, FileSizeLimits {
  controllerName: FieldName<Values>;
  /**
   * Keeps copies of the pictures, for forms that are sent later. `keptPhotos` finds them even after the app has
   * restarted.
   */
  keepsPhotos?: boolean;
}

/** Pictures from the camera or the library. The value is a list. */
export function ControlledImagesPicker<Values extends FieldValues = never>({
  controllerName,
  maxSize,
  minSize,
  keepsPhotos = false,
  ...props
}: ControlledImagesPickerProps<Values>) {
  const { t } = useTranslation('commons', { keyPrefix: 'pickImageButton' });
  const { spacing } = useTheme();
  const { showToast } = useToast();
  const showMinMaxFileSizeToast = useMinMaxFileSizeToast({ maxSize, minSize });
  const modal = useRef<BottomModalHandle>(null);

  const { getValues, trigger } = useFormContext();
  const { fields, append, remove, update } = useFieldArray<FieldValues, string, 'key'>({
    name: controllerName,
    keyName: 'key',
  });
  const images = fields as (PickedImage & { key: string })[];
  const error = useFieldError(controllerName) as PicturesError | undefined;

  // Validate and scroll to the message, which is below the pictures and may be out of sight.
  const checkAgain = () => void trigger(controllerName, { shouldFocus: true });

  const takeWhenAcceptable = async (image: PickedImage, take: (image: PickedImage) => void) => {
    const picture = keepsPhotos ? keptPhotos.keep(image) : await shrinkImage(image);
    const isAcceptable = await checkIsImageIsOfAcceptableSize({
      asset: picture,
      maxSize,
      minSize,
      showMinMaxFileSizeToast,
    });
    if (!isAcceptable) return;
    take(picture);
    checkAgain();
    if (keepsPhotos) void dropUnreadable(picture);
  };

  const dropUnreadable = async (picture: PickedImage) => {
    if (await keptPhotos.find(picture)) return;
    const pictures: PickedImage[] = getValues(controllerName);
    const index = pictures.findIndex(({ fileName }) => fileName === picture.fileName);
    if (index === -1) return;
    remove(index);
    showMinMaxFileSizeToast('unreadable');
  };

  const add = (image: PickedImage) => takeWhenAcceptable(image, append);
  const awaitPictures = useAwaitedPictures(controllerName, add);

  const openModal = () => {
    if (images.length < MAX_IMAGES) modal.current?.present();
    else showToast({ type: 'error', title: t('maxPictureAlert') });
  };

  return (
    <Box {...props}>
      {images.length > 0 && (
        <ScrollView {...HORIZONTAL} contentContainerStyle={{ gap: spacing.s, paddingBottom: spacing.s }}>
          {images.map(({ key, uri }, index) => (
            <ImagesPickerImage
              key={key}
              uri={uri}
              onRemove={() => {
                remove(index);
                checkAgain();
              }}
              onUpdate={(image, closeSheet) =>
                takeWhenAcceptable(image, (newImage) => {
                  closeSheet();
                  update(index, newImage);
                })
              }
            />
          ))}
        </ScrollView>
      )}
      <FormField
        controllerName={controllerName}
        error={Array.isArray(error) ? (error.root ?? error.find(Boolean)) : error}
      >
        <PickImageButtonContent onPress={openModal} />
      </FormField>
      <CaptureOrPickImageModal
        ref={modal}
        awaitPictures={awaitPictures}
        onImageReception={async (image, isLast) => {
          await add(image);
          // Close the sheet only now: making a photo smaller takes a moment, and the form could be sent without it.
          if (isLast) modal.current?.dismiss();
        }}
      />
    </Box>
  );
}
