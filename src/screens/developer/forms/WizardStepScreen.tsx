import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import { useToast } from '@/components/toast/useToast';
import { WizardScreen } from '@/forms/wizard/WizardScreen';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useTranslation } from '@/i18n/useTranslation';
import { use } from 'react';
import { WizardHeader } from './WizardHeader';
import { WIZARD_STEPS } from './wizardSteps';
import { WizardValuesContext } from './WizardValuesContext';

export function WizardStepScreen() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { step } = useStepNavigation();
  const { stepsValues, setStepValues } = use(WizardValuesContext);

  const checkEmail = async (email: string) => {
    const response = await apiClient.endpoints.checkers.checkEmail(email);
    if (!response.ok) throw getErrorFromResponse(response, t);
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
