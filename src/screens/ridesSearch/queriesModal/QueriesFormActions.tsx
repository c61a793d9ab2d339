import { Button } from '@/components/buttons/Button';
import { FailedRead } from '@/components/page/FailedRead';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import type { RidesSearchForm } from '@/queries/ridesSearch/transformRidesSearchFormToSearchRidesData';
import { useInfiniteSearchRides } from '@/queries/ridesSearch/useInfiniteSearchRides';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useNavigation } from '@react-navigation/native';
import { type FieldValues, useFormContext } from 'react-hook-form';

type RidesCount = ReturnType<typeof useRidesCount>;

/** Counts the rides that match the criteria. Without valid criteria, no request is made. */
export function useRidesCount(queries: Pick<RidesSearchForm, 'mainQueries' | 'filtersQueries'> | undefined) {
  const { role } = useCurrentUserRoles();
  const { data, isLoading, error, refetch } = useInfiniteSearchRides({
    role,
    ...queries,
    options: { enabled: queries !== undefined },
  });
  return {
    ridesCount: data?.pages[0]?.meta?.total_count ?? data?.pages[0]?.rides.length ?? 0,
    isLoading,
    error,
    refetch,
  };
}

interface QueriesFormActionsProps<Queries> {
  /** Called with the applied criteria before the screen goes back. */
  onChange: (queries: Queries) => void;
  /** The criteria that the first button applies. Without them, it only goes back. */
  resetQueries?: Queries;
  /** The number of matching rides, for the label of the second button. */
  count?: RidesCount;
}

/** The buttons of a criteria form: cancel or reset, and apply. */
export function QueriesFormActions<Queries extends FieldValues>({
  onChange,
  resetQueries,
  count,
}: QueriesFormActionsProps<Queries>) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.actions' });
  const navigation = useNavigation();
  const { handleSubmit } = useFormContext<FieldValues, unknown, Queries>();

  const goBack = () => {
    // Ignore a second press, which would also close the screen below.
    if (navigation.isFocused()) navigation.goBack();
  };
  const apply = (queries: Queries) => {
    onChange(queries);
    goBack();
  };

  const getApplyLabel = () => {
    // Leave the number out of the label until it has loaded.
    if (!count || count.isLoading || count.error) return t('applyButton.label.default');
    return count.ridesCount
      ? t('applyButton.label.withRides', { count: count.ridesCount })
      : t('applyButton.label.noRide');
  };

  return (
    <>
      {count?.error && <FailedRead error={count.error} refetch={count.refetch} marginBottom="s" />}
      <Box flexDirection="row" gap={count ? 's' : 'm'}>
        {/* Give the second button more room if it shows the number of rides. */}
        <Box {...(count ? { minWidth: 150 } : { flex: 1 })}>
          <Button
            variant="shadowed"
            color="tertiary"
            flexGrow={1}
            onPress={resetQueries ? () => apply(resetQueries) : goBack}
          >
            {t(resetQueries ? 'cancelButton.reset' : 'cancelButton.cancel')}
          </Button>
        </Box>
        <Box flex={1}>
          <Button
            variant="containedShadowed"
            paddingHorizontal="s"
            flexGrow={1}
            loading={count?.isLoading}
            onPress={() => handleSubmit(apply)()}
          >
            {getApplyLabel()}
          </Button>
        </Box>
      </Box>
    </>
  );
}
