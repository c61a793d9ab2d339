import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { Button } from '@/components/buttons/Button';
import { useToast } from '@/components/toast/useToast';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { emailSchema, optionalTextSchema, textSchema } from '@/forms/schemas/rules';
import { createWizardStack } from '@/forms/wizard/createWizardStack';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { StepHeader } from '@/forms/wizard/StepHeader';
import type { WizardData } from '@/forms/wizard/types';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useStepsValues } from '@/forms/wizard/useStepsValues';
import { type WizardBeforeContentProps, WizardScreen } from '@/forms/wizard/WizardScreen';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';
import { useTranslation } from '@/i18n/useTranslation';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { createContext, use } from 'react';
import { z } from 'zod';
import type { DeveloperRoutes } from '../developerRoutes';

const WizardStack = createWizardStack('FormWizardStep', WizardStepScreen);

type WizardValues = Pick<ReturnType<typeof useStepsValues>, 'stepsValues' | 'setStepValues'>;

const WizardValuesContext = createContext<WizardValues>({ stepsValues: {}, setStepValues: () => {} });

/** A wizard with three steps. The second one asks the server whether the e-mail address is still free. */
export function FormWizardScreen() {
  const { params } = useRoute<RouteProp<DeveloperRoutes, 'FormWizard'>>();
  const { stepsValues, setStepValues } = useStepsValues();
  return (
    <WizardValuesContext value={{ stepsValues, setStepValues }}>
      <WizardStack initialParams={{ step: params.step }} />
    </WizardValuesContext>
  );
}

function WizardStepScreen() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { step } = useStepNavigation();
  const { stepsValues, setStepValues } = use(WizardValuesContext);

  const checkEmail = async (email: string) => {
    unwrap(await apiClient.endpoints.checkers.checkEmail(email), t);
  };

  return (
    <WizardScreen
      data={WIZARD_STEPS}
      stepsValues={stepsValues}
      setCurrentStepValues={(values) => setStepValues(step, values)}
      onNextStep={async ({ currentStepValues }) => {
        if (step === 'contact') await checkEmail(currentStepValues.email);
      }}
      onFinish={async ({ currentStepValues }) =>
        showToast({ type: 'success', title: 'Terminé', subTitle: currentStepValues.message })
      }
      beforeContent={WizardHeader}
    />
  );
}

function WizardHeader({ previousSteps, goToPreviousStep }: WizardBeforeContentProps) {
  const { setStep } = useWizardScreenContext();
  const [firstStep] = previousSteps;
  return (
    <StepHeader
      label={`Étape ${previousSteps.length + 1} sur 3`}
      showGoBackTouchable
      onGoBackTouchablePress={firstStep === undefined ? undefined : goToPreviousStep}
    >
      {firstStep !== undefined && (
        <Button size="small" onPress={() => setStep(firstStep)}>
          Début
        </Button>
      )}
    </StepHeader>
  );
}

const NAME_SCHEMA = z.object({ firstname: textSchema, lastname: textSchema });
type NameValues = z.input<typeof NAME_SCHEMA>;
const CONTACT_SCHEMA = z.object({ email: emailSchema, phone: optionalTextSchema });
type ContactValues = z.input<typeof CONTACT_SCHEMA>;
const MESSAGE_SCHEMA = z.object({ message: textSchema });
type MessageValues = z.input<typeof MESSAGE_SCHEMA>;

const WIZARD_STEPS: WizardData = {
  name: {
    component: NameStep,
    getValidationSchema: () => NAME_SCHEMA,
    getDefaultValues: () => ({ firstname: '', lastname: '' }),
  },
  contact: {
    component: ContactStep,
    getValidationSchema: () => CONTACT_SCHEMA,
    getDefaultValues: () => ({ email: '', phone: '' }),
  },
  message: {
    component: MessageStep,
    getValidationSchema: () => MESSAGE_SCHEMA,
    getDefaultValues: () => ({ message: '' }),
  },
};

function NameStep() {
  return (
    <WizardScrollView>
      <ControlledTextField<NameValues> controllerName="firstname" label="Prénom" required marginBottom="m" />
      <ControlledTextField<NameValues> controllerName="lastname" label="Nom" required />
      <StepFooter />
    </WizardScrollView>
  );
}

function ContactStep() {
  return (
    <WizardScrollView>
      <ControlledEmailField<ContactValues> controllerName="email" required marginBottom="m" />
      <ControlledTextField<ContactValues> controllerName="phone" label="Téléphone" />
      <StepFooter />
    </WizardScrollView>
  );
}

function MessageStep() {
  return (
    <WizardScrollView>
      <ControlledTextField<MessageValues> controllerName="message" label="Message" required />
      <StepFooter />
    </WizardScrollView>
  );
}
