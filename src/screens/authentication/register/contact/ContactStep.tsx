import { useWatch } from 'react-hook-form';
import { ContactStepSubStep, type ContactStepValues } from './contactStepData';
import { PhoneNotAvailableSubStep } from './PhoneNotAvailableSubStep';
import { PhoneSubStep } from './PhoneSubStep';
import { VerifyCodeSubStep } from './VerifyCodeSubStep';

const SUB_STEPS = {
  [ContactStepSubStep.Phone]: PhoneSubStep,
  [ContactStepSubStep.NotAvailable]: PhoneNotAvailableSubStep,
  [ContactStepSubStep.VerifyCode]: VerifyCodeSubStep,
};

/** A step with one form and three sub-steps: phone number, code, and number already in use. */
export function ContactStep() {
  const subStep = useWatch<ContactStepValues, 'subStep'>({ name: 'subStep' });
  const SubStep = SUB_STEPS[subStep];
  return <SubStep />;
}
