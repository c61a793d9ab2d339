import type { DisplayedSteps } from '@/components/stepper/types';
import type { Translate } from '@/i18n/types';
import InformationsIcon from '@assets/icons/identity-card.svg';
import ContactIcon from '@assets/icons/smartphone.svg';
import ProfileIcon from '@assets/icons/user.svg';
import { RegisterSteps } from './registerSteps';

export enum RegisterProgressionStepperDisplayedSteps {
  Profil = 'profile',
  Infos = 'infos',
  Contact = 'contact',
}

/** The circles above the steps; the first step stands before them all. */
export const getRegisterProgressionStepperSteps = (t: Translate<'authentication'>): DisplayedSteps => ({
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
