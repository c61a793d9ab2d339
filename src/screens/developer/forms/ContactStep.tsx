import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';

export function ContactStep() {
  return (
    <WizardScrollView>
      <ControlledEmailField controllerName="email" required marginBottom="m" />
      <ControlledTextField controllerName="phone" label="Téléphone" />
      <StepFooter />
    </WizardScrollView>
  );
}
