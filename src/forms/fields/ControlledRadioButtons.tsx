import { useController } from 'react-hook-form';
import {
  type ControlledRadioButtonsTwinProps,
  MemoizedControlledFormRadioButtonsField,
} from './MemoizedControlledFormRadioButtonsField';

export interface ControlledRadioButtonsProps extends Omit<
  ControlledRadioButtonsTwinProps,
  'value' | 'onChange' | 'error'
> {
  controllerName: string;
  defaultValue?: string | number;
}

export function ControlledRadioButtons({
  controllerName,
  defaultValue,
  ...props
}: ControlledRadioButtonsProps) {
  const { field, fieldState } = useController({ name: controllerName, defaultValue });
  return (
    <MemoizedControlledFormRadioButtonsField
      value={field.value}
      onChange={field.onChange}
      error={fieldState.error}
      controllerName={controllerName}
      {...props}
    />
  );
}
