import { Avatar } from '@/components/avatars/Avatar';
import { Button } from '@/components/buttons/Button';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { CaptureOrPickImageModal } from '@/components/pickers/CaptureOrPickImageModal';
import {
  checkIsImageIsOfAcceptableSize,
  formatBytes,
  getImagePickerAssetFileSize,
  useMinMaxFileSizeToast,
} from '@/components/pickers/fileSizes';
import { ImagesPickerImage } from '@/components/pickers/ImagesPickerImage';
import { PickImageButtonContent } from '@/components/pickers/PickImageButton';
import { prepareImageForUpload } from '@/components/pickers/prepareImageForUpload';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import type { BottomModalHandle } from '@/components/sheets/types';
import type { PickedImage } from '@/platform/picked-images';
import { useEffect, useRef, useState } from 'react';
import { GalleryScreen } from './GalleryScreen';

const LIMITS = { maxSize: 1_000_000 };
const AVATAR_KEY = '/images/people/1.svg';

export function PicturesScreen() {
  const sheet = useRef<BottomModalHandle>(null);
  const showMinMaxFileSizeToast = useMinMaxFileSizeToast(LIMITS);
  const [images, setImages] = useState<PickedImage[]>([]);

  const isAccepted = (asset: PickedImage) =>
    checkIsImageIsOfAcceptableSize({ asset, ...LIMITS, showMinMaxFileSizeToast });
  const add = async (image: PickedImage) => {
    sheet.current?.dismiss();
    if (await isAccepted(image)) setImages((earlier) => [...earlier, image]);
  };
  const replace = async (old: PickedImage, image: PickedImage) => {
    if (await isAccepted(image))
      setImages((earlier) => earlier.map((other) => (other === old ? image : other)));
  };
  const remove = (image: PickedImage) => setImages((earlier) => earlier.filter((other) => other !== image));

  return (
    <GalleryScreen title="Pictures">
      <FieldsSectionTitle>Pickers</FieldsSectionTitle>
      <Box flexDirection="row" flexWrap="wrap" gap="s" marginBottom="s">
        {images.map((image) => (
          <ImagesPickerImage
            key={image.uri}
            uri={image.uri}
            onRemove={() => remove(image)}
            onUpdate={(newImage, closeSheet) => {
              closeSheet();
              return replace(image, newImage);
            }}
          />
        ))}
      </Box>
      <PickImageButtonContent onPress={() => sheet.current?.present()} />
      <Box testID="files" marginVertical="s">
        {images.map((image) => (
          <PickedFile key={image.uri} image={image} />
        ))}
      </Box>
      {images.length > 0 && <Button onPress={() => setImages([])}>Remove all</Button>}
      <CaptureOrPickImageModal ref={sheet} onImageReception={add} />
      <FieldsSectionTitle marginTop="m">Avatars</FieldsSectionTitle>
      <Box flexDirection="row" alignItems="center" gap="l" paddingBottom="m">
        <Avatar />
        <Avatar avatarKey={AVATAR_KEY} displayProBadge width={64} height={64} />
        <Avatar displayRate rate={null} width={64} height={64} />
        <Avatar
          avatarKey={AVATAR_KEY}
          displayRate
          displayCircularRateProgress
          rate={4.5}
          width={72}
          height={72}
        />
      </Box>
    </GalleryScreen>
  );
}

/** The name, type and size of the file that would be uploaded. */
function PickedFile({ image }: { image: PickedImage }) {
  const [size, setSize] = useState<number>();
  useEffect(() => void getImagePickerAssetFileSize(image).then(setSize), [image]);
  const { name, type } = prepareImageForUpload(image);
  return <Text>{`${name}, ${type}, ${formatBytes(size)}`}</Text>;
}
