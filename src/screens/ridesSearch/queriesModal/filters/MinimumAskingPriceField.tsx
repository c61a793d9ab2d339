import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useTranslation } from '@/i18n/useTranslation';
import type { MinimumAskingPriceQueries } from '@/queries/ridesSearch/criteria/minimumAskingPrice';
import { useFormState } from 'react-hook-form';
import { QueriesAccordion } from './QueriesAccordion';

export function MinimumAskingPriceField() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.minimumAskingPrice' });
  const { errors } = useFormState<MinimumAskingPriceQueries>({ name: 'minimumAskingPrice' });
  return (
    <QueriesAccordion title={t('label')} hasError={'minimumAskingPrice' in errors}>
      <ControlledTextField<MinimumAskingPriceQueries>
        isNumber
        controllerName="minimumAskingPrice"
        label={t('inputLabel')}
        textFieldProps={{ textInputProps: { placeholder: t('placeholder') } }}
      />
    </QueriesAccordion>
  );
}
