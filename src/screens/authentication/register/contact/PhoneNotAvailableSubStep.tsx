import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { Anchor } from '@/components/page/Anchor';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { openUrl } from '@/components/page/openUrl';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalContent } from '@/components/sheets/ModalContent';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { RadioButtons } from '@/forms/choices/RadioButtons';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { signOut } from '@/session/signOut';
import { type ReactNode, type Ref, useRef, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { RegisterProgressionStepper, RegisterStepLayout } from '../RegisterStepLayout';
import type { ContactStepValues } from './contactStepData';
import { ContactStepFooter, ContactStepNextButton, useChangePhone } from './ContactStepFooter';

const PhoneNotAvailableChoices = {
  ChangePhone: 'changePhone',
  SignIn: 'signIn',
  Contact: 'contact',
} as const;

/**
 * Another account uses the phone number: offers to change the number, to sign in to that account or to contact the
 * support team.
 */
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
    // Sign out of the unfinished account, which opens the sign-in screen.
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

interface PhoneNotAvailableFooterProps {
  onPrevStep: () => void;
  onNextStep: () => Promise<void>;
}

function PhoneNotAvailableFooter({ onPrevStep, onNextStep }: PhoneNotAvailableFooterProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const [error, setError] = useState<Error>();

  return (
    <ContactStepFooter error={error} setError={setError}>
      <Button size="small" flex={1} onPress={onPrevStep}>
        {t('previous')}
      </Button>
      <ContactStepNextButton flex={1} onNextStep={onNextStep} />
    </ContactStepFooter>
  );
}

/** Shows the e-mail address of the support team. */
function ContactBottomModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.contact.substeps.phoneNotAvailable.contactModalContents',
  });
  return (
    <BottomModal ref={ref} name="contact">
      <ModalTitle>{t('title')}</ModalTitle>
      <ModalContent paddingVertical="m">
        <Text color="highlighted">
          <RichText t={t} i18nKey="content" components={[<EmailAnchor key="address" />]} />
        </Text>
      </ModalContent>
      <DismissBottomModalButton variant="contained">
        {t('actions.dismissButton.label')}
      </DismissBottomModalButton>
    </BottomModal>
  );
}

/** An e-mail address that opens a new message when it is pressed. */
function EmailAnchor({ children }: { children?: ReactNode }) {
  return (
    <Anchor color="highlighted" onPress={() => openUrl(`mailto:${String(children)}`)}>
      {children}
    </Anchor>
  );
}
