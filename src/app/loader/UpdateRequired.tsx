import { SafeAreaView } from '@/components/primitives/SafeAreaView';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { UpdateAction } from './UpdateAction';
import type { UpdateKind } from './updateKinds';

/** Takes the place of the whole app until it has been updated. */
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
