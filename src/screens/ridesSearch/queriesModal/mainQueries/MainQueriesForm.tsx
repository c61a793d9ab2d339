import type { RouteOf } from '@/app/routes';
import { Box } from '@/components/primitives/Box';
import { getFormValues } from '@/queries/ridesSearch/criteria/criteria';
import {
  MAIN_QUERIES_FORM_DEFAULT_VALUES,
  MAIN_QUERIES_SCHEMA,
  type MainQueries,
  type MainQueriesFormValues,
} from '@/queries/ridesSearch/criteria/locations';
import { zodResolver } from '@hookform/resolvers/zod';
import { useRoute } from '@react-navigation/native';
import { FormProvider, useForm } from 'react-hook-form';
import { RideQueriesFormContainer } from '../RideQueriesFormContainer';
import { LocationsFields } from './LocationsFields';
import { LocationTypeField } from './LocationTypeField';
import { MainQueriesFormActions } from './MainQueriesFormActions';
import { RadiusField } from './RadiusField';

export function MainQueriesForm() {
  const { mainQueries } = useRoute<RouteOf<'RidesSearchMainQueriesModal'>>().params;
  const form = useForm<MainQueriesFormValues, unknown, MainQueries>({
    defaultValues: getFormValues(MAIN_QUERIES_FORM_DEFAULT_VALUES, mainQueries),
    resolver: zodResolver(MAIN_QUERIES_SCHEMA),
    mode: 'onChange',
  });

  return (
    <FormProvider {...form}>
      <Box flex={1}>
        <RideQueriesFormContainer>
          <LocationTypeField />
          <LocationsFields marginTop="m" />
          <RadiusField marginTop="m" />
        </RideQueriesFormContainer>
        <MainQueriesFormActions />
      </Box>
    </FormProvider>
  );
}
