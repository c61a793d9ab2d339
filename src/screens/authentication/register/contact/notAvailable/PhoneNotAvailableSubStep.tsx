import { Card } from '@/components/cards/Card';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { RadioButtons } from '@/forms/choices/RadioButtons';
import { useTranslation } from '@/i18n/useTranslation';
import { signOut } from '@/session/signOut';
import { useRef, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { RegisterProgressionStepper } from '../../RegisterProgressionStepper';
import { RegisterStepLayout } from '../../RegisterStepLayout';
import type { ContactStepValues } from '../contactStepData';
import { useChangePhone } from '../useChangePhone';
import { ContactBottomModal } from './ContactBottomModal';
import { PhoneNotAvailableFooter } from './PhoneNotAvailableFooter';

enum PhoneNotAvailableChoices {
  ChangePhone = 'changePhone',
  SignIn = 'signIn',
  Contact = 'contact',
}

/** Somebody else has the number: the three ways out. */
export function PhoneNotAvailableSubStep() {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.contact.substeps.phoneNotAvailable',
  });
  const { getValues } = useFormContext<ContactStepValues>();
  const changePhone = useChangePhone();
  const [choice, setChoice] = useState<string>(PhoneNotAvailableChoices.ChangePhone);
  const contactModal = useRef<BottomModalHandle>(null);

  const followChoice = async () => {
    if (choice === PhoneNotAvailableChoices.ChangePhone) changePhone();
    // The registration gives way to the sign-in screen as soon as nobody is signed in.
    if (choice === PhoneNotAvailableChoices.SignIn) await signOut();
    if (choice === PhoneNotAvailableChoices.Contact) contactModal.current?.present();
  };

  return (
    <RegisterStepLayout
      footer={<PhoneNotAvailableFooter onPrevStep={changePhone} onNextStep={followChoice} />}
    >
      <RegisterProgressionStepper />
      <FieldsSectionTitle>{t('title')}</FieldsSectionTitle>
      <Card color="warning" marginBottom="sToM">
        {t('info')}
      </Card>
      <RadioButtons
        aria-label={t('title')}
        items={{
          [PhoneNotAvailableChoices.ChangePhone]: { label: t('fields.changePhone') },
          [PhoneNotAvailableChoices.SignIn]: {
            label: t('fields.signIn', { email: getValues('phoneBelongsTo') }),
          },
          [PhoneNotAvailableChoices.Contact]: { label: t('fields.contact') },
        }}
        value={choice}
        onChange={setChoice}
      />
      <ContactBottomModal ref={contactModal} />
    </RegisterStepLayout>
  );
}
