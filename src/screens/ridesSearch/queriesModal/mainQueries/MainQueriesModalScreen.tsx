import type { RouteOf } from '@/app/routes';
import { useTranslation } from '@/i18n/useTranslation';
import { getFormValues } from '@/queries/ridesSearch/criteria/criteria';
import {
  MAIN_QUERIES_FORM_DEFAULT_VALUES,
  MAIN_QUERIES_SCHEMA,
  type MainQueries,
  type MainQueriesFormValues,
} from '@/queries/ridesSearch/criteria/locations';
import { zodResolver } from '@hookform/resolvers/zod';
import { useRoute } from '@react-navigation/native';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { getHasMainQueriesChanged } from '../../queriesChanges';
import { QueriesFormActions, useRidesCount } from '../QueriesFormActions';
import { QueriesModalFrame, RideQueriesFormContainer } from '../QueriesModalFrame';
import { LocationsFields, LocationTypeField } from './LocationsFields';
import { RadiusField } from './RadiusField';

type ModalRoute = RouteOf<'RidesSearchMainQueriesModal'>;

/** The form for the places of a search. */
export function MainQueriesModalScreen() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.ridesSearchQueries' });
  const { mainQueries } = useRoute<ModalRoute>().params;
  const form = useForm<MainQueriesFormValues, unknown, MainQueries>({
    defaultValues: getFormValues(MAIN_QUERIES_FORM_DEFAULT_VALUES, mainQueries),
    resolver: zodResolver(MAIN_QUERIES_SCHEMA),
    mode: 'onChange',
  });

  return (
    <QueriesModalFrame title={t('screenHeaderTitle')}>
      <FormProvider {...form}>
        <RideQueriesFormContainer actions={<MainQueriesFormActions />}>
          <LocationTypeField />
          <LocationsFields marginTop="m" />
          <RadiusField marginTop="m" />
        </RideQueriesFormContainer>
      </FormProvider>
    </QueriesModalFrame>
  );
}

function MainQueriesFormActions() {
  const { mainQueries, filtersQueries, onChange } = useRoute<ModalRoute>().params;
  const { data: editedQueries } = MAIN_QUERIES_SCHEMA.safeParse(useWatch());
  const count = useRidesCount(editedQueries && { mainQueries: editedQueries, filtersQueries });
  return (
    <QueriesFormActions
      onChange={onChange}
      resetQueries={getHasMainQueriesChanged({ mainQueries }) ? MAIN_QUERIES_FORM_DEFAULT_VALUES : undefined}
      count={count}
    />
  );
}
