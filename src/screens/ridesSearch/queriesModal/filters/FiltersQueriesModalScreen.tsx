import type { RouteOf } from '@/app/routes';
import { useTranslation } from '@/i18n/useTranslation';
import {
  type FiltersQueries,
  getFormValues,
  getRidesSearchFiltersFormDefaultValues,
  RIDES_SEARCH_FILTERS_SCHEMA,
} from '@/queries/ridesSearch/criteria/criteria';
import { useCurrentUserRoles } from '@/session/userRelation';
import { zodResolver } from '@hookform/resolvers/zod';
import { useRoute } from '@react-navigation/native';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import type { z } from 'zod';
import { getHasFiltersQueriesChanged } from '../../queriesChanges';
import { QueriesFormActions, useRidesCount } from '../QueriesFormActions';
import { QueriesModalFrame, RideQueriesFormContainer } from '../QueriesModalFrame';
import { FiltersFields } from './FiltersFields';

type ModalRoute = RouteOf<'RidesSearchFiltersQueriesModal'>;

/** The form for the filters of a search. */
export function FiltersQueriesModalScreen() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.ridesSearchFilters' });
  const { filtersQueries } = useRoute<ModalRoute>().params;
  const { role } = useCurrentUserRoles();
  const form = useForm<FiltersQueries>({
    defaultValues: getFormValues(getRidesSearchFiltersFormDefaultValues(role), filtersQueries),
    // The form's type is wider than the schema's: it has the fields of both frequencies.
    resolver: zodResolver(RIDES_SEARCH_FILTERS_SCHEMA as z.ZodType<FiltersQueries, FiltersQueries>),
    mode: 'onChange',
  });

  return (
    <QueriesModalFrame title={t('screenHeaderTitle')}>
      <FormProvider {...form}>
        <RideQueriesFormContainer actions={<FiltersQueriesFormActions />}>
          <FiltersFields />
        </RideQueriesFormContainer>
      </FormProvider>
    </QueriesModalFrame>
  );
}

function FiltersQueriesFormActions() {
  const { mainQueries, filtersQueries, onChange } = useRoute<ModalRoute>().params;
  const { role } = useCurrentUserRoles();
  const { data: editedQueries } = RIDES_SEARCH_FILTERS_SCHEMA.safeParse(useWatch());
  const count = useRidesCount(editedQueries && { mainQueries, filtersQueries: editedQueries });
  const hasChanged = getHasFiltersQueriesChanged({ role, filtersQueries });
  return (
    <QueriesFormActions
      onChange={onChange}
      resetQueries={hasChanged ? getRidesSearchFiltersFormDefaultValues(role) : undefined}
      count={count}
    />
  );
}
