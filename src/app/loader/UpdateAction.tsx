import { Button } from '@/components/buttons/Button';
import { openUrl } from '@/components/page/openUrl';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { STORE_PAGE } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { downloadUpdate, restartApp } from '@/platform/updates';
import { useState } from 'react';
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
  const update = kind === UpdateKinds.Store ? () => openUrl(STORE_PAGE) : updateOverTheAir;

  return (
    <Button variant="contained" loading={isDownloading} onPress={update}>
      {t('updateButton.label')}
    </Button>
  );
}
