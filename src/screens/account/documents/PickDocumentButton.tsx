import { Button } from '@/components/buttons/Button';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import {
  CaptureNewImageButton,
  PickImageFromLibraryButton,
  WHOLE_PICTURES,
} from '@/components/pickers/CaptureOrPickImageModal';
import {
  checkIsImageIsOfAcceptableSize,
  type FileSizeLimits,
  useMinMaxFileSizeToast,
} from '@/components/pickers/fileSizes';
import { shrinkImage, toDocument } from '@/components/pickers/sendPickedFiles';
import { usePicker } from '@/components/pickers/usePicker';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { type DocumentPickerAsset, pickDocument } from '@/platform/picked-documents';
import type { PickedImage } from '@/platform/picked-images';
import FileIcon from '@assets/icons/file-text.svg';
import { useRef } from 'react';

const ICON_SIZE = 30;
const PDF = 'application/pdf';

export interface PickDocumentButtonProps extends FileSizeLimits {
  onPick: (document: DocumentPickerAsset) => unknown;
  /** If not set, the camera and the photo library are offered, but the file picker shows PDF files only. */
  allowImages?: boolean;
}

/** Opens a sheet in which the user chooses a file, takes a photo or picks pictures from the library. */
export function PickDocumentButton({ onPick, allowImages, maxSize, minSize }: PickDocumentButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'pickDocumentButton' });
  const showMinMaxFileSizeToast = useMinMaxFileSizeToast({ maxSize, minSize });
  const modal = useRef<BottomModalHandle>(null);

  const take = (document: DocumentPickerAsset, isLast = true) => {
    onPick(document);
    if (isLast) modal.current?.dismiss();
  };

  const pickFile = async () => {
    const file = await pickDocument(allowImages ? [PDF, 'image/*'] : PDF);
    if (!file?.size) modal.current?.dismiss();
    else if (maxSize && file.size > maxSize) showMinMaxFileSizeToast('max');
    else if (minSize && file.size < minSize) showMinMaxFileSizeToast('min');
    else take(file);
  };
  const filePicker = usePicker(pickFile);

  const takePicture = async (image: PickedImage, isLast: boolean) => {
    if (image.type && image.type !== 'image') {
      modal.current?.dismiss();
      return;
    }
    const asset = await shrinkImage(image);
    const limits = { maxSize, minSize, showMinMaxFileSizeToast };
    if (!(await checkIsImageIsOfAcceptableSize({ asset, ...limits }))) return;
    take(toDocument(asset), isLast);
  };
  const pictureProps = {
    color: 'secondary',
    onImageReception: takePicture,
    pickerOptions: WHOLE_PICTURES,
  } as const;

  return (
    <>
      <PressableHighlight
        alignItems="center"
        padding="m"
        borderRadius="s"
        borderWidth={1}
        borderColor="primary"
        onPress={() => modal.current?.present()}
      >
        <SvgIcon icon={FileIcon} width={ICON_SIZE} height={ICON_SIZE} color="primary" marginBottom="s" />
        <Text color="primary">{t('label')}</Text>
      </PressableHighlight>
      <SimpleBottomModal
        ref={modal}
        name="document-picker"
        title={t('title')}
        actions={
          <>
            {allowImages !== false && (
              <>
                <CaptureNewImageButton {...pictureProps} />
                <PickImageFromLibraryButton {...pictureProps} marginVertical="s" />
              </>
            )}
            <Button variant="contained" color="secondary" {...filePicker}>
              {t('label')}
            </Button>
          </>
        }
      />
    </>
  );
}
