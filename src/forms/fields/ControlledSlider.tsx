import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { resolveTokens, SPACING, type TokenProps } from '@/components/primitives/tokens';
import { useTheme } from '@/components/theme/useTheme';
import { Slider as PlatformSlider, type SliderProps as PlatformSliderProps } from '@/platform/slider';
import { useState } from 'react';
import { type FieldValues, useController, useFormContext } from 'react-hook-form';
import type { FieldName } from './fieldName';
import { FormField, type FormFieldProps } from './FormField';
import { useFieldError } from './useFieldError';

interface ControlledSliderTwinProps extends Omit<FormFieldProps, 'children'> {
  localValue: number | undefined;
  handleValueChange: (value: number) => void;
  handleSlidingComplete: (value: number) => void;
  sliderProps?: SliderProps;
}

/** The field without a form: it shows the `value` that it is given. */
function MemoizedControlledFormSliderField({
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

interface ControlledSliderProps<Values extends FieldValues> extends Omit<
  ControlledSliderTwinProps,
  'localValue' | 'handleValueChange' | 'handleSlidingComplete' | 'error' | 'controllerName'
> {
  controllerName: FieldName<Values>;
  /** Called while the thumb moves. The value of the form changes only when the thumb is released. */
  onLocalValueChange?: (value: number) => void;
}

export function ControlledSlider<Values extends FieldValues = never>({
  controllerName,
  onLocalValueChange,
  ...props
}: ControlledSliderProps<Values>) {
  const { setValue } = useFormContext();
  const { field } = useController<FieldValues>({ name: controllerName });
  const error = useFieldError(controllerName);
  const [slidingValue, setSlidingValue] = useState<number | null>(null);

  return (
    <MemoizedControlledFormSliderField
      localValue={slidingValue ?? field.value}
      handleValueChange={(value) => {
        setSlidingValue(value);
        onLocalValueChange?.(value);
      }}
      handleSlidingComplete={(value) => {
        setValue<string>(controllerName, value);
        setSlidingValue(null);
      }}
      error={error}
      controllerName={controllerName}
      {...props}
    />
  );
}

interface SliderProps extends PlatformSliderProps, TokenProps<typeof SPACING> {
  /** Shows the minimum and the maximum below the slider. */
  showMinMaxValues?: boolean;
}

export function Slider({ showMinMaxValues = false, style, ...props }: SliderProps) {
  const theme = useTheme();
  const { tokenStyle, otherProps } = resolveTokens(props, SPACING, theme);
  const { minimumValue, maximumValue } = props;
  const hasBounds = minimumValue !== undefined || maximumValue !== undefined;

  return (
    <>
      <PlatformSlider
        thumbTintColor={theme.colors.sliderThumbTint}
        minimumTrackTintColor={theme.colors.sliderMinimumTrackTint}
        maximumTrackTintColor={theme.colors.sliderMaximumTrackTint}
        {...otherProps}
        style={[tokenStyle, style]}
      />
      {showMinMaxValues && hasBounds && (
        <Box flexDirection="row" justifyContent="space-between">
          <Text fontFamily="bold" marginRight="m">
            {minimumValue}
          </Text>
          <Text fontFamily="bold">{maximumValue}</Text>
        </Box>
      )}
    </>
  );
}
