import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { ControlledFirstNameField, ControlledLastNameField } from '@/forms/fields/identityFields';

const GENDERS = { M: { label: 'Monsieur' }, F: { label: 'Madame' } };

export function NameFields() {
  return (
    <>
      <ControlledRadioButtons controllerName="gender" items={GENDERS} nbPerRow={2} />
      <ControlledFirstNameField controllerName="firstname" marginTop="m" />
      <ControlledLastNameField controllerName="lastname" marginTop="m" />
    </>
  );
}
