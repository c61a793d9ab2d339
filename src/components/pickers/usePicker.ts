import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '../toast/useToast';
import { awaitNoPictures } from './useAwaitedPictures';

/**
 * Runs what picks with a camera or a picker of the system, and tells the user when that fails: a photo may lie in a cloud
 * that is out of reach, a camera may be missing.
 */
export function usePicker(awaitPictures = awaitNoPictures) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  return async (pick: () => Promise<void>) => {
    try {
      awaitPictures();
      await pick();
    } catch {
      showToast({ type: 'error', title: t('anErrorOccurred') });
    }
  };
}
