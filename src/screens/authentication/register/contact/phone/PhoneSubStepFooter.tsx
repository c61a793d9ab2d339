import { StepPreviousButton } from '@/forms/wizard/StepButtons';
import { useTranslation } from '@/i18n/useTranslation';
import { use, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { RegisterStackContext } from '../../RegisterStackContext';
import { getRolesOfSteps } from '../../roles/getRolesOfSteps';
import { ContactStepFooter } from '../ContactStepFooter';
import { ContactStepNextButton } from '../ContactStepNextButton';
import type { ContactStepValues } from '../contactStepData';
import { maybeSendCode } from '../phoneVerification';

export function PhoneSubStepFooter() {
  const { t } = useTranslation('authentication');
  const [error, setError] = useState<Error>();
  const { stepsValues } = use(RegisterStackContext);
  const { setValue } = useFormContext<ContactStepValues>();
  const { role } = getRolesOfSteps(stepsValues);

  return (
    <ContactStepFooter error={error} setError={setError}>
      <StepPreviousButton flex={1} />
      <ContactStepNextButton
        flex={1}
        onNextStep={({ values: { phone } }) =>
          maybeSendCode({
            phone: phone?.value ?? '',
            role,
            setStep: (subStep) => {
              // The number that was sent, whatever has been typed since.
              setValue('phone', phone);
              setValue('subStep', subStep);
            },
            setPhoneBelongsTo: (email) => setValue('phoneBelongsTo', email),
            t,
          })
        }
      />
    </ContactStepFooter>
  );
}
