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

/** One step with one form, whose parts take each other's place. */
export function ContactStep() {
  const subStep = useWatch<ContactStepValues, 'subStep'>({ name: 'subStep' });
  const SubStep = SUB_STEPS[subStep];
  return <SubStep />;
}
