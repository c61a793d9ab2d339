import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';

export function NameStep() {
  return (
    <WizardScrollView>
      <ControlledTextField controllerName="firstname" label="Prénom" required marginBottom="m" />
      <ControlledTextField controllerName="lastname" label="Nom" required />
      <StepFooter />
    </WizardScrollView>
  );
}
