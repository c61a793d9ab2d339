import { transformPriceToFormattedPrice } from '@/api/money';
import type { RideEstimate } from '@/api/records/newRide';
import { Loading } from '@/components/buttons/Loading';
import { Card } from '@/components/cards/Card';
import { ShortDivider } from '@/components/page/Divider';
import { FailedRead } from '@/components/page/FailedRead';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useAnnouncement } from '@/components/useAnnouncement';
import { ControlledSwitch } from '@/forms/fields/ControlledSwitch';
import { ControlledComplementaryInfosField } from '@/forms/fields/namedTextFields';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { useTranslation } from '@/i18n/useTranslation';
import { getFormatFromVolume } from '@/queries/ridesSearch/volumes';
import { useEffect, useEffectEvent } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { InsuranceFields } from '../../booking/insurance/InsuranceFields';
import { getOfferPriceState } from '../../offers/offerPrice';
import { OfferPriceField } from '../../offers/OfferPriceField';
import { usePublishedValues } from '../edit/usePublishedValues';
import { isPrepaid } from '../isPrepaid';
import { transformRideStepsValuesToEstimateRidePayload } from '../payload/estimateRidePayload';
import { PublishStepLayout } from '../PublishStepLayout';
import type { PublishValidationStepValues, RideStepsValues } from '../stepsValues';
import { useEstimateRide } from '../useEstimateRide';
import { getOfferSuggestedPrices, PERCENT_DIFFERENCE_FROM_COMPETITORS } from './validationStepData';

const LOADING_WIDTH = 325;

/** The last step of an objects ride: the budget, beside the estimated price, and remarks for carriers. */
export function ValidationStep() {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.validation' });
  const { stepsValues } = useWizardScreenContext();
  const payload = transformRideStepsValuesToEstimateRidePayload(stepsValues as RideStepsValues);
  const { data: estimate, error, refetch } = useEstimateRide({ payload });
  const publishedPrice = usePublishedValues(payload)?.validation?.proposal;

  if (estimate) return <ValidationFields estimate={estimate} publishedPrice={publishedPrice} />;
  return (
    <Box flex={1} alignSelf="center" justifyContent="center" maxWidth={LOADING_WIDTH} padding="m">
      {error ? (
        <FailedRead error={error} refetch={refetch} />
      ) : (
        <>
          <Loading />
          <Text color="highlighted" textAlign="center" marginTop="m">
            {t('loading')}
          </Text>
        </>
      )}
    </Box>
  );
}

interface ValidationFieldsProps {
  estimate: RideEstimate;
  /** The stored price of an edited ride. It is accepted even if the estimate has risen. */
  publishedPrice: PublishValidationStepValues['proposal'];
}

function ValidationFields({ estimate, publishedPrice }: ValidationFieldsProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.validation' });
  const standardPrice = estimate.result?.standard || undefined;
  const proposal = useWatch<PublishValidationStepValues, 'proposal'>({ name: 'proposal' });
  usePresetBudget(standardPrice);
  const isPrepaidRide = isPrepaid({ screenParams: useStepNavigation().route.params });
  const isTooLow =
    standardPrice !== undefined &&
    proposal !== publishedPrice &&
    getOfferPriceState(proposal || undefined, standardPrice) === 'tooLow';
  useAnnouncement(isTooLow ? t('footer.proposalTooLow') : undefined);

  return (
    <PublishStepLayout
      finishButtonProps={{ disabled: isTooLow }}
      beforeButtons={
        isTooLow && (
          <Card color="error" role="alert" marginTop="l">
            {t('footer.proposalTooLow')}
          </Card>
        )
      }
    >
      <BudgetFields standardPrice={standardPrice} volume={estimate.volume} />
      <ShortDivider marginVertical="l" />
      {isPrepaidRide ? <InsuranceFields proposal={proposal || 0} /> : <DescribeFields />}
    </PublishStepLayout>
  );
}

/** Remarks that every carrier can read. */
function DescribeFields() {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.validation.fields.describe' });
  return (
    <>
      <FieldsSectionTitle>{t('label')}</FieldsSectionTitle>
      <Card color="secondary" marginBottom="m">
        {t('fields.thoseInfosArePublic')}
      </Card>
      <ControlledComplementaryInfosField<PublishValidationStepValues>
        controllerName="complementaryInfos"
        marginBottom="m"
      />
      <ControlledSwitch<PublishValidationStepValues>
        controllerName="needToTravelWithObjects"
        label={t('fields.needToTravelWithObjects')}
      />
    </>
  );
}

/** Prefills the budget with the estimated price and follows the estimate until the sender types a price. */
function usePresetBudget(standardPrice: number | undefined): void {
  const { getValues, setValue } = useFormContext<PublishValidationStepValues>();
  const preset = useEffectEvent(() => {
    const { proposal, presetProposal } = getValues();
    if (standardPrice === undefined || (proposal ?? undefined) !== presetProposal) return;
    setValue('proposal', standardPrice);
    setValue('presetProposal', standardPrice);
  });
  useEffect(() => preset(), [standardPrice]);
}

interface BudgetFieldsProps {
  standardPrice: number | undefined;
  volume: RideEstimate['volume'];
}

function BudgetFields({ standardPrice, volume }: BudgetFieldsProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.validation.fields.budget' });
  const format = typeof volume === 'number' ? getFormatFromVolume(volume) : null;
  const percent = PERCENT_DIFFERENCE_FROM_COMPETITORS[format as 'l'] as number | undefined;

  return (
    <>
      <FieldsSectionTitle>{t('label')}</FieldsSectionTitle>
      {standardPrice !== undefined && (
        <Text marginBottom="m">{t('price', getShownPrices(standardPrice))}</Text>
      )}
      {percent !== undefined && (
        <Text color="highlighted" fontFamily="medium" marginBottom="m">
          {t('lessThanCompetitors', { percent })}
        </Text>
      )}
      <OfferPriceField<PublishValidationStepValues>
        controllerName="proposal"
        recommendedValue={standardPrice}
        showStateAlert
      />
    </>
  );
}

function getShownPrices(standardPrice: number) {
  const { min, max, base } = getOfferSuggestedPrices(standardPrice);
  const show = (price: number) => transformPriceToFormattedPrice(price, 0);
  return { min: show(min), max: show(max), base: show(base) };
}
