import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { Card } from '@/components/cards/Card';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { ControlledBirthDateField } from '@/forms/fields/ControlledBirthDateField';
import { ControlledPasswordField } from '@/forms/fields/ControlledPasswordField';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { ControlledFirstNameField, ControlledLastNameField } from '@/forms/fields/namedTextFields';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { useTranslation } from '@/i18n/useTranslation';
import { use, useEffect } from 'react';
import { useFormContext } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { RegisterStackContext } from '../RegisterStackContext';
import { RegisterProgressionStepper, RegisterStepLayout } from '../RegisterStepLayout';
import { CustomerOrProKinds } from '../roles/roleStepsData';
import { CompanyInformationForm } from './CompanyInformationForm';
import type { InformationsStepValues } from './informationsStepData';
import {
  shouldShowBirthDateFields,
  shouldShowPasswordFields,
  shouldShowReferralFields,
  useInformationsForm,
} from './shownGroups';

export function InformationsStep() {
  const { stepsValues } = use(RegisterStackContext);
  return (
    <RegisterStepLayout footer={<StepFooter />}>
      <RegisterProgressionStepper />
      <PersonalInformationStepForm />
      {stepsValues.customerOrPro?.kind === CustomerOrProKinds.Pro && <CompanyInformationForm />}
    </RegisterStepLayout>
  );
}

function PersonalInformationStepForm() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.informations' });
  const form = useInformationsForm();
  const { setValue } = useFormContext<InformationsStepValues>();

  // Clear the passwords once the account exists: they are not sent again.
  useEffect(() => {
    if (!form.isLoggedIn) return;
    setValue('password', '');
    setValue('passwordConfirmation', '');
  }, [form.isLoggedIn, setValue]);

  return (
    <>
      <FieldsSectionTitle>{t('title')}</FieldsSectionTitle>
      <NameFields />
      {shouldShowBirthDateFields(form) && <BirthDateFields />}
      {shouldShowPasswordFields(form) && <PasswordFields />}
      {shouldShowReferralFields(form) && <ReferralFields />}
    </>
  );
}

const GENDERS = { M: { label: 'Monsieur' }, F: { label: 'Madame' } };

function NameFields() {
  return (
    <>
      <ControlledRadioButtons<InformationsStepValues>
        aria-label={ACCESSIBILITY_NAMES.gender}
        controllerName="gender"
        items={GENDERS}
        nbPerRow={2}
      />
      <ControlledFirstNameField<InformationsStepValues> controllerName="firstname" marginTop="m" />
      <ControlledLastNameField<InformationsStepValues> controllerName="lastname" marginTop="m" />
    </>
  );
}

function BirthDateFields() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.informations.fields' });
  return (
    <AnimatedBox entering={FadeIn}>
      <Card color="secondary" marginTop="l">
        {t('birthdate.info')}
      </Card>
      <ControlledBirthDateField<InformationsStepValues> controllerName="birthdate" marginTop="m" />
    </AnimatedBox>
  );
}

function PasswordFields() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.informations.fields' });
  const { t: tForm } = useTranslation('form');

  return (
    <AnimatedBox entering={FadeIn}>
      <Card color="secondary" marginTop="l">
        {tForm('passwordInstruction')}
      </Card>
      <ControlledPasswordField<InformationsStepValues>
        controllerName="password"
        isNewPassword
        marginTop="m"
      />
      <ControlledPasswordField<InformationsStepValues>
        controllerName="passwordConfirmation"
        label={t('passwordConfirmation.label')}
        isNewPassword
        marginTop="m"
      />
    </AnimatedBox>
  );
}

function ReferralFields() {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.informations.fields.referredByCode',
  });
  return (
    <AnimatedBox entering={FadeIn}>
      <ControlledTextField<InformationsStepValues>
        controllerName="referredByCode"
        label={t('label')}
        textFieldProps={{
          textInputProps: { placeholder: t('placeholder'), autoCapitalize: 'characters', autoCorrect: false },
        }}
        marginTop="m"
      />
    </AnimatedBox>
  );
}
