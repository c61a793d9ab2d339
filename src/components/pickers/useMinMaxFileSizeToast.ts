import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '../toast/useToast';
import type { FileSizeLimits, FileSizeProblem } from './checkIsImageIsOfAcceptableSize';
import { formatBytes } from './formatBytes';

/** Gives a function that says why a file is refused. */
export function useMinMaxFileSizeToast({ maxSize, minSize }: FileSizeLimits) {
  const { t } = useTranslation();
  const { showToast } = useToast();

  return (problem: FileSizeProblem) => {
    const titles = {
      max: () => t('minMaxFileSizeToast.max', { size: formatBytes(maxSize) }),
      min: () => t('minMaxFileSizeToast.min', { size: formatBytes(minSize) }),
      unreadable: () => t('anErrorOccurred'),
    };
    showToast({ type: 'error', title: titles[problem]() });
  };
}
