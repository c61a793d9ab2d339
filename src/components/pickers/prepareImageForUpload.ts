import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import { toFilePart, type PickedImage } from '@/platform/picked-images';

export function prepareImageForUpload(image: PickedImage): UploadFilePart {
  return toFilePart(image);
}
