import type { RouteOf } from '@/app/routes';
import { FailedRead } from '@/components/page/FailedRead';
import { Box } from '@/components/primitives/Box';
import {
  type MainQueries,
  MAIN_QUERIES_FORM_DEFAULT_VALUES,
  type MainQueriesFormValues,
} from '@/queries/ridesSearch/criteria/locations';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useFormContext } from 'react-hook-form';
import { ApplyButton } from '../ApplyButton';
import { RideQueriesFormsActionsContainer } from '../RideQueriesFormsActionsContainer';
import { MainQueriesFormCancelButton } from './MainQueriesFormCancelButton';
import { useRidesCount } from './useRidesCount';

export function MainQueriesFormActions() {
  const navigation = useNavigation();
  const { onChange } = useRoute<RouteOf<'RidesSearchMainQueriesModal'>>().params;
  const { handleSubmit } = useFormContext<MainQueriesFormValues, unknown, MainQueries>();
  const { ridesCount, isLoading, error, refetch } = useRidesCount();

  const goBack = () => {
    // A second press would close the screen below.
    if (navigation.isFocused()) navigation.goBack();
  };
  const apply = (mainQueries: MainQueries) => {
    onChange(mainQueries);
    goBack();
  };

  return (
    <RideQueriesFormsActionsContainer>
      <Box flex={1}>
        {error && <FailedRead isInline error={error} refetch={refetch} marginBottom="s" />}
        <Box flexDirection="row" alignItems="center">
          <MainQueriesFormCancelButton
            marginRight="s"
            goBack={goBack}
            resetForm={() => apply(MAIN_QUERIES_FORM_DEFAULT_VALUES)}
          />
          <ApplyButton
            loading={isLoading}
            ridesCount={ridesCount}
            hasFailed={error !== null}
            onPress={() => handleSubmit(apply)()}
          />
        </Box>
      </Box>
    </RideQueriesFormsActionsContainer>
  );
}
