import { Button } from '@/components/buttons/Button';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { zodResolver } from '@hookform/resolvers/zod';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import type { z } from 'zod';
import type { DeveloperRoutes } from '../developerRoutes';
import { Fields } from './Fields';
import { EMPTY_VALUES, FIELDS_SCHEMA, type FieldsValues, FILLED_VALUES } from './fieldsSchema';

export function FormFieldsScreen() {
  const { state } = useRoute<RouteProp<DeveloperRoutes, 'FormFields'>>().params;
  const { spacing } = useTheme();
  const { showToast } = useToast();
  const form = useForm<FieldsValues, unknown, z.output<typeof FIELDS_SCHEMA>>({
    defaultValues: state === 'filled' || state === 'disabled' ? FILLED_VALUES : EMPTY_VALUES,
    resolver: zodResolver(FIELDS_SCHEMA),
    reValidateMode: 'onSubmit',
  });
  const { trigger } = form;

  useEffect(() => {
    if (state === 'error') void trigger();
  }, [state, trigger]);

  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={`Fields, ${state}`} />
      <ScrollViewWithInputs contentContainerStyle={{ padding: spacing.m }}>
        <FormProvider {...form}>
          <Fields disabled={state === 'disabled'} />
        </FormProvider>
        <Button
          variant="contained"
          marginTop="l"
          onPress={() => form.handleSubmit(() => showToast({ type: 'success', title: 'Envoyé' }))()}
        >
          Envoyer
        </Button>
      </ScrollViewWithInputs>
    </Box>
  );
}
