import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { useTranslation } from '@/i18n/useTranslation';
import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';
import { BirthDateFields } from './BirthDateFields';
import type { InformationsStepValues } from './informationsStepData';
import { NameFields } from './NameFields';
import { PasswordFields } from './PasswordFields';
import { ReferralFields } from './ReferralFields';
import { shouldShowBirthDateFields, shouldShowPasswordFields, shouldShowReferralFields } from './shownGroups';
import { useInformationsForm } from './useInformationsForm';

export function PersonalInformationStepForm() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.informations' });
  const form = useInformationsForm();
  const { setValue } = useFormContext<InformationsStepValues>();

  // Typed passwords are forgotten as soon as the account exists.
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
