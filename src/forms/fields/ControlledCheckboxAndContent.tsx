import { useController } from 'react-hook-form';
import {
  type ControlledCheckboxAndContentTwinProps,
  MemoizedControlledCheckboxAndContent,
} from './MemoizedControlledCheckboxAndContent';

export interface ControlledCheckboxAndContentProps extends Omit<
  ControlledCheckboxAndContentTwinProps,
  'value' | 'onChange' | 'error'
> {
  controllerName: string;
}

export function ControlledCheckboxAndContent({
  controllerName,
  ...props
}: ControlledCheckboxAndContentProps) {
  const { field, fieldState } = useController({ name: controllerName });
  return (
    <MemoizedControlledCheckboxAndContent
      value={field.value}
      onChange={field.onChange}
      error={fieldState.error}
      controllerName={controllerName}
      {...props}
    />
  );
}
