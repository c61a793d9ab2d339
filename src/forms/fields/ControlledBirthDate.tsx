import { useController } from 'react-hook-form';
import {
  type ControlledBirthDateTwinProps,
  MemoizedControlledBirthDate,
} from './MemoizedControlledBirthDate';

export interface ControlledBirthDateProps extends Omit<
  ControlledBirthDateTwinProps,
  'value' | 'onChange' | 'error'
> {
  controllerName: string;
}

/** A date that is typed: the form holds it as "yyyy-MM-dd", and an empty text as long as it is none. */
export function ControlledBirthDate({ controllerName, ...props }: ControlledBirthDateProps) {
  const { field, fieldState } = useController({ name: controllerName });
  return (
    <MemoizedControlledBirthDate
      value={field.value}
      onChange={field.onChange}
      error={fieldState.error}
      controllerName={controllerName}
      {...props}
    />
  );
}
