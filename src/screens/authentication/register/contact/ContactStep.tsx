import { useWatch } from 'react-hook-form';
import { VerifyCodeSubStep } from './code/VerifyCodeSubStep';
import { ContactStepSubStep, type ContactStepValues } from './contactStepData';
import { PhoneNotAvailableSubStep } from './notAvailable/PhoneNotAvailableSubStep';
import { PhoneSubStep } from './phone/PhoneSubStep';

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
