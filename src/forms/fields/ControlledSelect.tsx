import { useController } from 'react-hook-form';
import { MemoizedControlledSelect, type ControlledSelectFieldProps } from './MemoizedControlledSelect';

export interface ControlledSelectProps extends Omit<
  ControlledSelectFieldProps,
  'value' | 'error' | 'onChange'
> {
  controllerName: string;
  /** Called once the form holds the key. */
  onChange?: (key: string) => void;
}

export function ControlledSelect({ controllerName, onChange, ...props }: ControlledSelectProps) {
  const { field, fieldState } = useController({ name: controllerName });

  const handleChange = (key: string) => {
    field.onChange(key);
    onChange?.(key);
  };

  return (
    <MemoizedControlledSelect
      value={field.value}
      onChange={handleChange}
      error={fieldState.error}
      controllerName={controllerName}
      {...props}
    />
  );
}
