import { useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import {
  type ControlledSliderTwinProps,
  MemoizedControlledFormSliderField,
} from './MemoizedControlledFormSliderField';

export interface ControlledSliderProps extends Omit<
  ControlledSliderTwinProps,
  'localValue' | 'handleValueChange' | 'handleSlidingComplete' | 'error'
> {
  controllerName: string;
  /** Follows the thumb; the form hears only where it stops. */
  onLocalValueChange?: (value: number) => void;
}

export function ControlledSlider({ controllerName, onLocalValueChange, ...props }: ControlledSliderProps) {
  const { setValue } = useFormContext();
  const { field, fieldState } = useController({ name: controllerName });
  const [slidingValue, setSlidingValue] = useState<number | null>(null);

  return (
    <MemoizedControlledFormSliderField
      localValue={slidingValue ?? field.value}
      handleValueChange={(value) => {
        setSlidingValue(value);
        onLocalValueChange?.(value);
      }}
      handleSlidingComplete={(value) => {
        setValue(controllerName, value);
        setSlidingValue(null);
      }}
      error={fieldState.error}
      controllerName={controllerName}
      {...props}
    />
  );
}
