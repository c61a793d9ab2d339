import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { ControlledFirstNameField, ControlledLastNameField } from '@/forms/fields/namedTextFields';

const GENDERS = { M: { label: 'Monsieur' }, F: { label: 'Madame' } };

export function NameFields() {
  return (
    <>
      <ControlledRadioButtons
        aria-label={ACCESSIBILITY_NAMES.gender}
        controllerName="gender"
        items={GENDERS}
        nbPerRow={2}
      />
      <ControlledFirstNameField controllerName="firstname" marginTop="m" />
      <ControlledLastNameField controllerName="lastname" marginTop="m" />
    </>
  );
}
