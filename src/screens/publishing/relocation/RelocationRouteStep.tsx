import { Card } from '@/components/cards/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { PublishStepLayout } from '../PublishStepLayout';
import { FloorAndLiftFields } from '../route/FloorAndLiftFields';
import { RouteEnds } from '../route/RouteEnds';

/** Places, floors, lifts and days of a move. */
export function RelocationRouteStep() {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.route.fields' });
  return (
    <PublishStepLayout>
      <Card color="secondary" marginBottom="l">
        {t('thoseInfosWillBeSharedWithMover')}
      </Card>
      <RouteEnds renderEndFields={(end) => <FloorAndLiftFields end={end} />} />
    </PublishStepLayout>
  );
}
