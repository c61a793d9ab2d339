import { useTranslation } from '@/i18n/useTranslation';
import { useState } from 'react';
import { useToast } from '../toast/useToast';
import { awaitNoPictures } from './useAwaitedPictures';

/**
 * Returns a function that runs a camera or picker and shows a toast if it fails, for example because a photo is in a
 * cloud that cannot be reached. `isPicking` outlasts the picker itself while photos are downloaded from a cloud.
 */
export function usePicker(awaitPictures = awaitNoPictures) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const [isPicking, setIsPicking] = useState(false);

  const runPicker = async (pick: () => Promise<void>) => {
    setIsPicking(true);
    awaitPictures();
    await pick().catch(() => showToast({ type: 'error', title: t('anErrorOccurred') }));
    awaitNoPictures();
    setIsPicking(false);
  };
  return { runPicker, isPicking };
}
