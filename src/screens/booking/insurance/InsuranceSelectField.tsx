import { transformPriceToFormattedPrice } from '@/api/money';
import { FailedRead } from '@/components/page/FailedRead';
import { Box } from '@/components/primitives/Box';
import { FormField } from '@/forms/fields/FormField';
import { Select } from '@/forms/select/Select';
import type { SelectItems } from '@/forms/select/selectItems';
import { useTranslation } from '@/i18n/useTranslation';
import { useEffect, useEffectEvent } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { getFirstError } from '../../places/getFirstError';
import type { ChosenInsurance, InsuranceStepValues } from './insuranceStepData';
import { useInsurances } from './useInsurances';

/** Lists the paid plans. Choosing a plan also selects the paid insurance. */
export function InsuranceSelectField() {
  const { t } = useTranslation('rides', {
    keyPrefix: 'commons.insurance.fields.paid.fields.insuranceSelect',
  });
  const { setValue } = useFormContext<InsuranceStepValues>();
  const { field, fieldState } = useController<InsuranceStepValues, 'insurance'>({ name: 'insurance' });
  const error = getFirstError(fieldState.error);
  // Load the plans without a cache, because the prices may have changed since the last visit.
  const { data: plans = [], isLoading, error: readError, refetch } = useInsurances({ gcTime: 0 });

  const firstPlan = plans[0];
  const showFirstPlan = useEffectEvent((plan: ChosenInsurance) => {
    if (!field.value) field.onChange(plan);
  });
  useEffect(() => {
    if (firstPlan) showFirstPlan(firstPlan);
  }, [firstPlan]);

  const items: SelectItems = Object.fromEntries(
    plans.map(({ id, max, price }, index) => {
      const priceInEuros = transformPriceToFormattedPrice(price);
      return [id, { index, label: t('selectItemLabel', { coverageInEuros: max, priceInEuros }) }];
    }),
  );
  const choose = (key: string) => {
    setValue('isPaidInsuranceSelected', true);
    const plan = plans.find(({ id }) => String(id) === key);
    if (plan) field.onChange({ ...plan, id: key });
  };

  return (
    <FormField controllerName={field.name} error={error}>
      <Select
        label={t('title')}
        title={t('title')}
        placeholder={t('title')}
        items={items}
        selectedItem={field.value ? String(field.value.id) : undefined}
        onChange={choose}
        disabled={isLoading}
        error={error}
      />
      {readError ? (
        <Box marginTop="s">
          <FailedRead error={readError} refetch={refetch} size="line" />
        </Box>
      ) : null}
    </FormField>
  );
}
