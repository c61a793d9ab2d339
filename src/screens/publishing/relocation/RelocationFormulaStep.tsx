import { RELOCATION_PRICE_FORMULAS, type RelocationPriceFormula } from '@/api/enumerations/rides';
import { transformPriceToFormattedPrice } from '@/api/money';
import type { RideEstimate } from '@/api/records/newRide';
import { Loading } from '@/components/buttons/Loading';
import { Card } from '@/components/cards/Card';
import { CardSelectable } from '@/components/cards/CardSelectable';
import { FailedRead } from '@/components/page/FailedRead';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { FormField } from '@/forms/fields/FormField';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useEffect, useEffectEvent } from 'react';
import { useController } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { getFirstError } from '../../places/getFirstError';
import { transformRideStepsValuesToEstimateRidePayload } from '../payload/estimateRidePayload';
import { PublishStepLayout } from '../PublishStepLayout';
import type { PriceFormula, RideStepsValues } from '../stepsValues';
import { useEstimateRide } from '../useEstimateRide';
import { useIsInRideEdit } from '../useIsInRideEdit';

/** What movers are to do, at the price that such a move usually has. */
export function RelocationFormulaStep() {
  const { stepsValues } = useWizardScreenContext();
  const payload = transformRideStepsValuesToEstimateRidePayload(stepsValues as RideStepsValues);
  const { data, error, isPending, refetch } = useEstimateRide({ payload });

  return (
    <PublishStepLayout>
      {isPending && (
        <Box flexGrow={1} alignItems="center" justifyContent="center">
          <Loading />
        </Box>
      )}
      {data && <FormulaField estimate={data.result ?? {}} />}
      {error && <FailedRead error={error} refetch={refetch} marginTop="m" />}
    </PublishStepLayout>
  );
}

function FormulaField({ estimate }: { estimate: RideEstimate['result'] }) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.relocationFormula.fields.formulaPrice' });
  const { field, fieldState } = useController({ name: 'priceFormula' });
  const choice: PriceFormula | null | undefined = field.value;

  const isInRideEdit = useIsInRideEdit();

  const followEstimate = useEffectEvent(() => {
    // The price of a published ride is its owner's.
    if (isInRideEdit) return;
    const price = choice?.formula && estimate[choice.formula];
    if (price && price !== choice.price) field.onChange({ formula: choice.formula, price });
  });
  useEffect(() => followEstimate(), [estimate]);

  return (
    <AnimatedBox entering={FadeIn}>
      <Card color="secondary" marginBottom="m">
        {t('hint')}
      </Card>
      <FormField error={getFirstError(fieldState.error)} controllerName="priceFormula">
        <Box role="radiogroup" gap="m">
          {RELOCATION_PRICE_FORMULAS.map((formula) => {
            const isSelected = choice?.formula === formula;
            const price = (isSelected && choice.price) || estimate[formula];
            return price ? (
              <FormulaSelectable
                key={formula}
                formula={formula}
                price={price}
                isSelected={isSelected}
                onPress={() => field.onChange({ formula, price })}
              />
            ) : null;
          })}
        </Box>
      </FormField>
    </AnimatedBox>
  );
}

interface FormulaSelectableProps {
  formula: RelocationPriceFormula;
  price: number;
  isSelected: boolean;
  onPress: () => void;
}

function FormulaSelectable({ formula, price, isSelected, onPress }: FormulaSelectableProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.relocationFormula' });
  const title = t(`fields.formulaPrice.${formula}.title`);
  const shownPrice = `${transformPriceToFormattedPrice(price)}€`;
  const groups = t(`fields.formulaPrice.${formula}.items`);

  return (
    <CardSelectable
      color="defaultLight"
      padding="m"
      isSelected={isSelected}
      onPress={onPress}
      aria-label={`${title}, ${shownPrice}`}
    >
      <Text variant="heading2" color="primary" marginBottom="s">
        {title}
      </Text>
      {groups.map((group, index) => (
        <Box key={group.title} marginTop={index > 0 ? 's' : undefined}>
          <Text variant="heading3" color="highlighted">
            {group.title}
          </Text>
          {group.items.map((line) => (
            <Text key={line}>{line}</Text>
          ))}
        </Box>
      ))}
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" marginTop="m">
        <Text variant="heading1" color="highlighted">
          {t('priceTitle')}
        </Text>
        <Text variant="heading1" color="primary">
          {shownPrice}
        </Text>
      </Box>
    </CardSelectable>
  );
}
