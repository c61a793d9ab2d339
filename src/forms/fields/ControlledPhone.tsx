import { useController } from 'react-hook-form';
import {
  type ControlledPhoneFieldProps,
  MemoizedControllerFormPhoneField,
} from './MemoizedControllerFormPhoneField';

export interface ControlledPhoneProps extends Omit<
  ControlledPhoneFieldProps,
  'value' | 'onChange' | 'error'
> {
  controllerName: string;
}

export function ControlledPhone({ controllerName, ...props }: ControlledPhoneProps) {
  const { field, fieldState } = useController({ name: controllerName });
  return (
    <MemoizedControllerFormPhoneField
      value={field.value}
      onChange={field.onChange}
      error={fieldState.error}
      controllerName={controllerName}
      {...props}
    />
  );
}
