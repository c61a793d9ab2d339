import { FailedRead } from '@/components/page/FailedRead';
import { Text } from '@/components/primitives/Text';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { TotalRidesCountSkeleton } from './TotalRidesCountSkeleton';

/** How many rides there are in all, however many are loaded. */
export function TotalRidesCount() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'listContent.bottomModal.header' });
  const { totalCount, error, refetch } = useRidesSearchDataContext();
  if (totalCount === undefined) {
    return error && refetch ? (
      <FailedRead isInline error={error} refetch={refetch} />
    ) : (
      <TotalRidesCountSkeleton />
    );
  }

  return (
    <Text variant="bodyLarge" fontFamily="semiBold" color="highlighted">
      <RichText
        t={t}
        i18nKey="ridesCount"
        components={{ Highlighted: <Text color="primary" /> }}
        count={totalCount}
      />
    </Text>
  );
}
