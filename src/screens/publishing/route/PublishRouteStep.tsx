import { Card } from '@/components/cards/Card';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { ControlledPhoneField } from '@/forms/fields/ControlledPhoneField';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { ControlledSwitch } from '@/forms/fields/ControlledSwitch';
import {
  ControlledComplementaryInfosField,
  ControlledFirstNameField,
  ControlledLastNameField,
} from '@/forms/fields/namedTextFields';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useTranslation } from '@/i18n/useTranslation';
import { useWatch } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { isPrepaid } from '../isPrepaid';
import { PublishStepLayout } from '../PublishStepLayout';
import type { PublishRouteStepValues } from '../stepsValues';
import { FloorAndLiftFields } from './FloorAndLiftFields';
import { type RouteEnd, RouteEnds } from './RouteEnds';

/** Pick-up, delivery and days of objects or a vehicle. */
export function RouteStep() {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.route.fields' });
  const isPrepaidRide = isPrepaid({ screenParams: useStepNavigation().route.params });
  const hint = <Card color="secondary">{t('thoseInfosWillBeSharedWithRider')}</Card>;

  return (
    <PublishStepLayout>
      {hint}
      <ControlledRadioButtons<PublishRouteStepValues>
        controllerName="ownerStatus"
        aria-label={[t('ownerStatus.expeditor'), t('ownerStatus.receiver')].join(' / ')}
        nbPerRow={2}
        items={{
          sender: { label: t('ownerStatus.expeditor') },
          recipient: { label: t('ownerStatus.receiver') },
        }}
        marginVertical="l"
      />
      <RouteEnds
        requirePreciseAddress={isPrepaidRide}
        hasDates={!isPrepaidRide}
        renderEndFields={(end) => <EndFields end={end} isPrepaidRide={isPrepaidRide} />}
      />
      {isPrepaidRide && <Box marginTop="l">{hint}</Box>}
    </PublishStepLayout>
  );
}

function EndFields({ end, isPrepaidRide }: { end: RouteEnd; isPrepaidRide: boolean }) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.route.fields' });
  const needsHelp = useWatch<PublishRouteStepValues, `${RouteEnd}NeedHelp`>({ name: `${end}NeedHelp` });

  return (
    <Box gap="m">
      {isPrepaidRide ? (
        <ControlledComplementaryInfosField<PublishRouteStepValues>
          controllerName={`${end}ComplementaryInfos`}
        />
      ) : (
        <ControlledSwitch<PublishRouteStepValues>
          controllerName={`${end}Flexible`}
          label={t(`${end}.flexible`)}
        />
      )}
      <ControlledSwitch<PublishRouteStepValues>
        controllerName={`${end}NeedHelp`}
        label={t('commons.needHelp')}
      />
      {needsHelp && (
        <AnimatedBox entering={FadeIn} marginLeft="l">
          <Card variant="outlined">
            <FloorAndLiftFields end={end} />
          </Card>
        </AnimatedBox>
      )}
      {isPrepaidRide && <ContactFields end={end} />}
    </Box>
  );
}

/** The contact person at one end of a prepaid ride. */
function ContactFields({ end }: { end: RouteEnd }) {
  const { t } = useTranslation('rides', { keyPrefix: `publish.steps.route.fields.commons.contact.${end}` });
  return (
    <Box gap="m">
      <FieldsSectionTitle marginBottom="none">{t('title')}</FieldsSectionTitle>
      <ControlledFirstNameField<PublishRouteStepValues> controllerName={`${end}ContactFirstName`} />
      <ControlledLastNameField<PublishRouteStepValues> controllerName={`${end}ContactLastName`} />
      <ControlledEmailField<PublishRouteStepValues>
        controllerName={`${end}ContactEmailAddress`}
        label={t('fields.email.label')}
      />
      <ControlledPhoneField<PublishRouteStepValues> controllerName={`${end}ContactPhone`} />
    </Box>
  );
}
