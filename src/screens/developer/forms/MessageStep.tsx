import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';

export function MessageStep() {
  return (
    <WizardScrollView>
      <ControlledTextField controllerName="message" label="Message" required />
      <StepFooter />
    </WizardScrollView>
  );
}
