import { Button } from '@/components/buttons/Button';
import { openUrl } from '@/components/page/openUrl';
import { SafeAreaView } from '@/components/primitives/SafeAreaView';
import { Text } from '@/components/primitives/Text';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { STORE_PAGE } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { downloadUpdate, restartApp } from '@/platform/updates';
import { useState } from 'react';

/** How the update is installed: over the air ("expo") or from the store. */
const UpdateKinds = { Expo: 'expo', Store: 'store' } as const;

type UpdateKind = (typeof UpdateKinds)[keyof typeof UpdateKinds];

/** Replaces the whole app until it has been updated. */
export function UpdateRequired({ kind }: { kind: UpdateKind }) {
  const { t } = useTranslation('updates');

  return (
    <SafeAreaView
      flex={1}
      alignItems="center"
      justifyContent="center"
      padding="l"
      backgroundColor="background"
    >
      <Text variant="heading1" color="highlighted" textAlign="center" role="heading">
        {t('title')}
      </Text>
      <Text textAlign="center" marginVertical="l">
        {t('content')}
      </Text>
      <UpdateAction kind={kind} />
    </SafeAreaView>
  );
}

function UpdateAction({ kind }: { kind: UpdateKind }) {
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
