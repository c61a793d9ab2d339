import { RELOCATION_PRICE_FORMULAS, type RelocationPriceFormula } from '@/api/enumerations/rides';
import { transformPriceToFormattedPrice } from '@/api/money';
import type { EstimateRidePayload, RideEstimate } from '@/api/records/newRide';
import { Loading } from '@/components/buttons/Loading';
import { Card } from '@/components/cards/Card';
import { CardSelectable } from '@/components/cards/CardSelectable';
import { FailedRead } from '@/components/page/FailedRead';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { FormField } from '@/forms/fields/FormField';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useController } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { getFirstError } from '../../places/getFirstError';
import { usePublishedValues } from '../edit/usePublishedValues';
import { transformRideStepsValuesToEstimateRidePayload } from '../payload/estimateRidePayload';
import { PublishStepLayout } from '../PublishStepLayout';
import type { RelocationFormulaStepValues, RideStepsValues } from '../stepsValues';
import { useEstimateRide } from '../useEstimateRide';

type FormulaPrices = RideEstimate['result'];

/** The choice of a formula: what the movers do, and its estimated price. */
export function RelocationFormulaStep() {
  const { stepsValues } = useWizardScreenContext();
  const payload = transformRideStepsValuesToEstimateRidePayload(stepsValues as RideStepsValues);
  const { data: estimate, isLoading, error, refetch } = useEstimateRide({ payload });
  const { formula, price } = usePublishedValues(payload)?.relocationFormula?.priceFormula ?? {};
  const publishedPrices = formula && price ? { [formula]: price } : undefined;
  const prices = (estimate || publishedPrices) && { ...estimate?.result, ...publishedPrices };

  return (
    <PublishStepLayout nextButtonProps={{ disabled: !prices }}>
      {isLoading && (
        <Box flexGrow={1} alignItems="center" justifyContent="center">
          <Loading />
        </Box>
      )}
      {!isLoading && prices && <FormulaField move={payload} prices={prices} />}
      {error && <FailedRead error={error} refetch={refetch} marginTop="m" />}
    </PublishStepLayout>
  );
}

interface FormulaFieldProps {
  move: EstimateRidePayload;
  prices: FormulaPrices;
}

function FormulaField({ move, prices }: FormulaFieldProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.relocationFormula.fields.formulaPrice' });
  const { field, fieldState } = useController<RelocationFormulaStepValues, 'priceFormula'>({
    name: 'priceFormula',
  });
  const choice = field.value;
  const chosenPrice = choice?.formula && prices[choice.formula];

  // Follow the estimate only while this step is on screen: later steps do not show the price, which must not change
  // there.
  const isSeen = useIsFocused();

  const followPrice = useEffectEvent(() => {
    if (!isSeen || !choice?.formula) return;
    const isSameMove = !choice.move || isDeepEqual(choice.move, move);
    if (isSameMove && chosenPrice === choice.price) return;
    field.onChange(chosenPrice ? { formula: choice.formula, price: chosenPrice, move } : null);
  });
  useEffect(() => followPrice(), [chosenPrice, isSeen]);

  return (
    <AnimatedBox entering={FadeIn}>
      <Card color="secondary" marginBottom="m">
        {t('hint')}
      </Card>
      <FormField error={getFirstError(fieldState.error)} controllerName={field.name}>
        <Box role="radiogroup" gap="m">
          {RELOCATION_PRICE_FORMULAS.map((formula) => {
            const price = prices[formula];
            return price ? (
              <FormulaSelectable
                key={formula}
                formula={formula}
                price={price}
                isSelected={choice?.formula === formula}
                onPress={() => field.onChange({ formula, price, move })}
              />
            ) : null;
          })}
        </Box>
      </FormField>
    </AnimatedBox>
  );
}

/** Each line of the translated lists begins with this character. */
const BULLET = '•';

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
            <Box key={line} flexDirection="row" gap="xs">
              <Text>{BULLET}</Text>
              <Text flex={1}>{line.slice(BULLET.length).trim()}</Text>
            </Box>
          ))}
        </Box>
      ))}
      {/* Place the price below its title: a long price would not fit beside it. */}
      <Text variant="heading1" color="highlighted" marginTop="m">
        {t('priceTitle')}
      </Text>
      <Text variant="heading1" color="primary">
        {shownPrice}
      </Text>
    </CardSelectable>
  );
}
