import { useFormContext } from 'react-hook-form';
import { ContactStepSubStep, type ContactStepValues } from './contactStepData';

/** Goes back to the number, which stays to be edited. */
export function useChangePhone(): () => void {
  const { setValue } = useFormContext<ContactStepValues>();
  return () => setValue('subStep', ContactStepSubStep.Phone);
}
