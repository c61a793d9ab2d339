import { useTranslation } from '@/i18n/useTranslation';
import { getPickedFileSize, type PickedImage } from '@/platform/picked-images';
import { useToast } from '../toast/useToast';
import { useLostPhotosToast } from './useLostPhotosToast';

/** Limits in bytes; undefined and 0 mean no limit. */
export interface FileSizeLimits {
  maxSize?: number;
  minSize?: number;
}

type FileSizeProblem = 'max' | 'min' | 'unreadable';

interface SizeCheck extends FileSizeLimits {
  asset: PickedImage;
  showMinMaxFileSizeToast: (problem: FileSizeProblem) => void;
}

/** Whether the size of an image is acceptable. If not, a toast says why. */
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

/** The size of the file in bytes, or undefined if the file cannot be read. */
export async function getImagePickerAssetFileSize(image: PickedImage): Promise<number | undefined> {
  return getPickedFileSize(image).catch(() => undefined);
}

/** Returns a function that shows why a file is refused. */
export function useMinMaxFileSizeToast({ maxSize, minSize }: FileSizeLimits) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const showLostPhotosToast = useLostPhotosToast();
  const showError = (title: string) => showToast({ type: 'error', title });

  return (problem: FileSizeProblem) => {
    if (problem === 'unreadable') showLostPhotosToast();
    if (problem === 'max') showError(t('minMaxFileSizeToast.max', { size: formatBytes(maxSize) }));
    if (problem === 'min') showError(t('minMaxFileSizeToast.min', { size: formatBytes(minSize) }));
  };
}

const UNITS = ['bytes', 'Ko', 'Mo', 'Go', 'To', 'Po'];
const STEP = 1000;

/** Formats a size without decimals: "7 Mo". */
export function formatBytes(bytes = 0): string {
  let value = bytes;
  let unit = 0;
  while (value >= STEP && unit < UNITS.length - 1) {
    value /= STEP;
    unit += 1;
  }
  return `${Math.round(value)} ${UNITS[unit]}`;
}
