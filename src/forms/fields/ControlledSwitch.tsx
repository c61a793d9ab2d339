import { useController } from 'react-hook-form';
import { type ControlledSwitchTwinProps, MemoizedControlledSwitch } from './MemoizedControlledSwitch';

export interface ControlledSwitchProps extends Omit<
  ControlledSwitchTwinProps,
  'value' | 'onChange' | 'error'
> {
  controllerName: string;
}

export function ControlledSwitch({ controllerName, ...props }: ControlledSwitchProps) {
  const { field, fieldState } = useController({ name: controllerName });
  return (
    <MemoizedControlledSwitch
      value={field.value}
      onChange={field.onChange}
      error={fieldState.error}
      controllerName={controllerName}
      {...props}
    />
  );
}
