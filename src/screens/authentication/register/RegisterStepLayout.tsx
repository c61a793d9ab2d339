import { ProgressionStepper } from '@/components/stepper/ProgressionStepper';
import type { DisplayedSteps } from '@/components/stepper/types';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useUnsentValues } from '@/forms/wizard/useUnsentValues';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { WizardScrollView, type WizardScrollViewProps } from '@/forms/wizard/WizardScrollView';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import InformationsIcon from '@assets/icons/identity-card.svg';
import ContactIcon from '@assets/icons/smartphone.svg';
import ProfileIcon from '@assets/icons/user.svg';
import type { ReactNode } from 'react';
import { RegisterSteps } from './registerSteps';

interface RegisterStepLayoutProps {
  children: ReactNode;
  footer: ReactNode;
  wizardScrollViewProps?: Omit<WizardScrollViewProps, 'children'>;
}

export function RegisterStepLayout({ children, footer, wizardScrollViewProps }: RegisterStepLayoutProps) {
  useUnsentValues();
  return (
    <WizardScrollView {...wizardScrollViewProps}>
      {children}
      {footer}
    </WizardScrollView>
  );
}

export function RegisterProgressionStepper() {
  const { t } = useTranslation('authentication');
  const { setStep } = useWizardScreenContext();
  const { step } = useStepNavigation();

  return (
    <ProgressionStepper
      displayedSteps={getRegisterProgressionStepperSteps(t)}
      currentStepId={step}
      setStep={setStep}
    />
  );
}

const RegisterProgressionStepperDisplayedSteps = {
  Profil: 'profile',
  Infos: 'infos',
  Contact: 'contact',
} as const;

/** The circles above the steps. The e-mail step has none: it comes before the first circle. */
const getRegisterProgressionStepperSteps = (t: Translate<'authentication'>): DisplayedSteps => ({
  [RegisterProgressionStepperDisplayedSteps.Profil]: {
    label: t('register.stepperStepsLabels.profile'),
    icon: ProfileIcon,
    formSteps: [RegisterSteps.SenderOrRider, RegisterSteps.CustomerOrPro],
  },
  [RegisterProgressionStepperDisplayedSteps.Infos]: {
    label: t('register.stepperStepsLabels.infos'),
    icon: InformationsIcon,
    formSteps: [RegisterSteps.Informations],
  },
  [RegisterProgressionStepperDisplayedSteps.Contact]: {
    label: t('register.stepperStepsLabels.contact'),
    icon: ContactIcon,
    formSteps: [RegisterSteps.Contact],
  },
});
