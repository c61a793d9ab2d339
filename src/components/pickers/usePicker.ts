import { useTranslation } from '@/i18n/useTranslation';
import { useState } from 'react';
import { useToast } from '../toast/useToast';
import { awaitNoPictures } from './useAwaitedPictures';

/**
 * Returns the props of a button that runs a camera or picker. Shows a toast if that fails, for example because a photo is
 * in a cloud that cannot be reached. `loading` outlasts the picker itself while photos are downloaded from a cloud.
 */
export function usePicker(pick: () => Promise<void>, awaitPictures = awaitNoPictures) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const [loading, setLoading] = useState(false);

  const onPress = async () => {
    setLoading(true);
    awaitPictures();
    await pick().catch(() => showToast({ type: 'error', title: t('anErrorOccurred') }));
    awaitNoPictures();
    setLoading(false);
  };
  return { loading, onPress };
}
