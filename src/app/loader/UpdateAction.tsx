import { Button } from '@/components/buttons/Button';
import { openUrl } from '@/components/page/openUrl';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { useTranslation } from '@/i18n/useTranslation';
import { downloadUpdate, restartApp } from '@/platform/updates';
import { useState } from 'react';
import { STORE_LINK } from './storeLink';
import { UpdateKinds, type UpdateKind } from './updateKinds';

export function UpdateAction({ kind }: { kind: UpdateKind }) {
  const { t } = useTranslation('updates');
  const [isDownloading, setIsDownloading] = useState(false);

  const updateOverTheAir = async () => {
    setIsDownloading(true);
    try {
      await downloadUpdate();
      await restartApp();
    } catch (error) {
      ErrorMonitoring.exception(error);
    }
    setIsDownloading(false);
  };
  const update = kind === UpdateKinds.Store ? () => openUrl(STORE_LINK) : updateOverTheAir;

  return (
    <Button variant="contained" loading={isDownloading} onPress={update}>
      {t('updateButton.label')}
    </Button>
  );
}
