import type { RouteOf } from '@/app/routes';
import type { Route } from '@/api/records/route';
import { followRecord } from '@/forms/followRecord';
import { useSavedForm } from '@/forms/useSavedForm';
import { useTranslation } from '@/i18n/useTranslation';
import {
  getFormValues,
  getRouteQueriesFormDefaultValues,
  ROUTE_QUERIES_SCHEMA,
  type RouteQueries,
  transformRouteToRouteQueries,
} from '@/queries/ridesSearch/criteria/criteria';
import { useRoute as useSavedRoute } from '@/queries/useRoute';
import { useCurrentUserRoles } from '@/session/userRelation';
import { zodResolver } from '@hookform/resolvers/zod';
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { FormProvider } from 'react-hook-form';
import type { z } from 'zod';
import { FiltersFields } from './filters/FiltersFields';
import { LocationsFields, LocationTypeField } from './mainQueries/LocationsFields';
import { RadiusField } from './mainQueries/RadiusField';
import { QueriesFormActions } from './QueriesFormActions';
import { QueriesModalFrame, RideQueriesFormContainer } from './QueriesModalFrame';

/** The form for all criteria of a saved route. `onChange` saves them: the screen itself sends nothing. */
export function RouteQueriesModalScreen() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.routeQueries.screenHeaderTitle' });
  const { params } = useRoute<RouteOf<'RouteQueriesModal'>>();
  const { isEditing, initialTrigger, onChange } = params;
  const { role } = useCurrentUserRoles();
  const savedRoute = useSavedRoute({ routeId: params.route?.id });
  const getSavedQueries = (saved?: Route) => saved && transformRouteToRouteQueries({ route: saved, role });
  const queries = followRecord<Partial<RouteQueries> | undefined>({
    typed: params.queries,
    shown: getSavedQueries(params.route),
    record: getSavedQueries(savedRoute.data ?? params.route),
  });
  const form = useSavedForm<RouteQueries>({
    values: { ...getFormValues<RouteQueries>(getRouteQueriesFormDefaultValues(role), queries), role },
    // The form's type is wider than the schema's: it has the fields of all location types, roles and frequencies.
    resolver: zodResolver(ROUTE_QUERIES_SCHEMA as z.ZodType<RouteQueries, RouteQueries>),
    mode: 'onChange',
  });
  const { trigger } = form;
  useEffect(() => {
    if (initialTrigger) void trigger(undefined, { shouldFocus: true });
  }, [initialTrigger, trigger]);

  return (
    <QueriesModalFrame title={t(isEditing ? 'edit' : 'create')}>
      <FormProvider {...form}>
        <RideQueriesFormContainer actions={<QueriesFormActions onChange={onChange} />}>
          <LocationTypeField />
          <LocationsFields marginTop="m" />
          <RadiusField marginTop="m" />
          <FiltersFields marginTop="m" />
        </RideQueriesFormContainer>
      </FormProvider>
    </QueriesModalFrame>
  );
}
