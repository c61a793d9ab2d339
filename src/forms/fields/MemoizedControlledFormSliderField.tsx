import { memo } from 'react';
import { Slider, type SliderProps } from '../slider/Slider';
import { FormField, type FormFieldProps } from './FormField';
import { haveSameProps } from './haveSameProps';

export interface ControlledSliderTwinProps extends Omit<FormFieldProps, 'children'> {
  localValue: number | undefined;
  handleValueChange: (value: number) => void;
  handleSlidingComplete: (value: number) => void;
  sliderProps?: SliderProps;
}

function ControlledSliderField({
  localValue,
  handleValueChange,
  handleSlidingComplete,
  sliderProps,
  ...props
}: ControlledSliderTwinProps) {
  return (
    <FormField {...props}>
      <Slider
        aria-label={props.label}
        value={localValue}
        onValueChange={handleValueChange}
        onSlidingComplete={handleSlidingComplete}
        {...sliderProps}
      />
    </FormField>
  );
}

export const MemoizedControlledFormSliderField = memo(ControlledSliderField, haveSameProps(['sliderProps']));
