import { getPickedImageSize } from '@/platform/picked-images';
import type { PickedImage } from '@/platform/picked-images/types';

/** In bytes; nothing when it cannot be read. */
export async function getImagePickerAssetFileSize(image: PickedImage): Promise<number | undefined> {
  return getPickedImageSize(image).catch(() => undefined);
}
