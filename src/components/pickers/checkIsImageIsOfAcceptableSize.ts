import type { PickedImage } from '@/platform/picked-images/types';
import { getImagePickerAssetFileSize } from './getImagePickerAssetFileSize';

/** In bytes; none or 0 sets no limit. */
export interface FileSizeLimits {
  maxSize?: number;
  minSize?: number;
}

export type FileSizeProblem = 'max' | 'min' | 'unreadable';

interface SizeCheck extends FileSizeLimits {
  asset: PickedImage;
  showMinMaxFileSizeToast: (problem: FileSizeProblem) => void;
}

/** Whether a picture may be taken; when not, the user is told why. */
export async function checkIsImageIsOfAcceptableSize({
  showMinMaxFileSizeToast,
  ...check
}: SizeCheck): Promise<boolean> {
  const problem = await findProblem(check);
  if (problem) showMinMaxFileSizeToast(problem);
  return !problem;
}

async function findProblem({
  asset,
  maxSize,
  minSize,
}: Omit<SizeCheck, 'showMinMaxFileSizeToast'>): Promise<FileSizeProblem | undefined> {
  if (!maxSize && !minSize) return undefined;
  const size = await getImagePickerAssetFileSize(asset);
  if (!size) return 'unreadable';
  if (maxSize && size > maxSize) return 'max';
  if (minSize && size < minSize) return 'min';
  return undefined;
}
