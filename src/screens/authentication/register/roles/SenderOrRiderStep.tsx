import { useTranslation } from '@/i18n/useTranslation';
import { SENDER_OR_RIDER_KINDS_VALUES } from './kinds';
import { KindStep } from './KindStep';

export function SenderOrRiderStep() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.senderOrRider' });
  return (
    <KindStep
      title={t('title')}
      kinds={SENDER_OR_RIDER_KINDS_VALUES}
      getLabel={(kind) => t(`fields.kind.kinds.${kind}`)}
    />
  );
}
