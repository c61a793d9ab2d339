import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '../toast/useToast';
import { awaitNoPictures } from './useAwaitedPictures';

/**
 * Returns a function that runs a camera or picker and shows a toast if it fails, for example because a photo is in a
 * cloud that cannot be reached.
 */
export function usePicker(awaitPictures = awaitNoPictures) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  return async (pick: () => Promise<void>) => {
    awaitPictures();
    await pick().catch(() => showToast({ type: 'error', title: t('anErrorOccurred') }));
    awaitNoPictures();
  };
}
