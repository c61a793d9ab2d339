import { useController } from 'react-hook-form';
import {
  type ControlledFormTextFieldProps,
  MemoizedControlledFormTextField,
} from './MemoizedControlledFormTextField';
import type { TextFieldValue } from './textFieldValue';

export interface ControlledTextFieldProps extends Omit<
  ControlledFormTextFieldProps,
  'value' | 'onChange' | 'error'
> {
  controllerName: string;
  defaultValue?: TextFieldValue;
}

export function ControlledTextField({ controllerName, defaultValue, ...props }: ControlledTextFieldProps) {
  const { field, fieldState } = useController({ name: controllerName, defaultValue });
  return (
    <MemoizedControlledFormTextField
      value={field.value}
      onChange={field.onChange}
      error={fieldState.error}
      controllerName={controllerName}
      {...props}
    />
  );
}
