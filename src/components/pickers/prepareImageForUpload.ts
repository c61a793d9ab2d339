import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import { toFilePart } from '@/platform/picked-images';
import type { PickedImage } from '@/platform/picked-images/types';

export function prepareImageForUpload(image: PickedImage): UploadFilePart {
  return toFilePart(image);
}
