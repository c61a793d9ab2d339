import { useController } from 'react-hook-form';
import { type ControlledDateTwinProps, MemoizedControlledDate } from './MemoizedControlledDate';

export interface ControlledDateProps extends Omit<ControlledDateTwinProps, 'value' | 'onChange' | 'error'> {
  controllerName: string;
}

export function ControlledDate({ controllerName, ...props }: ControlledDateProps) {
  const { field, fieldState } = useController({ name: controllerName });
  return (
    <MemoizedControlledDate
      value={field.value}
      onChange={field.onChange}
      error={fieldState.error}
      controllerName={controllerName}
      {...props}
    />
  );
}
