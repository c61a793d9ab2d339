import { useStepsValues } from '@/forms/wizard/useStepsValues';
import { createWizardStack } from '@/forms/wizard/createWizardStack';
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { DeveloperRoutes } from '../developerRoutes';
import { WizardStepScreen } from './WizardStepScreen';
import { WizardValuesContext } from './WizardValuesContext';

const WizardStack = createWizardStack('FormWizardStep', WizardStepScreen);

/** Three plain steps; the second one asks the server whether its address is free. */
export function FormWizardScreen() {
  const { params } = useRoute<RouteProp<DeveloperRoutes, 'FormWizard'>>();
  const { stepsValues, setStepValues } = useStepsValues();
  return (
    <WizardValuesContext value={{ stepsValues, setStepValues }}>
      <WizardStack initialParams={{ step: params.step }} />
    </WizardValuesContext>
  );
}
