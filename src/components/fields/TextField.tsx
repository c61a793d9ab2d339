import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, type TextInput as PlatformTextInput } from 'react-native';
import { Box, type BoxProps } from '../primitives/Box';
import { Text } from '../primitives/Text';
import { getFade, TransitionBox } from '../primitives/TransitionBox';
import { useTheme } from '../theme/useTheme';
import { FieldFrame, type TextFieldColor } from './FieldFrame';
import { TEXT_FIELD_HORIZONTAL_PADDING, TEXT_FIELD_VERTICAL_PADDING } from './textFieldConstants';
import { TextInput, type TextInputProps } from './TextInput';

export interface TextFieldProps extends Omit<BoxProps, 'children' | 'ref'> {
  ref?: Ref<PlatformTextInput>;
  color?: TextFieldColor;
  disabled?: boolean;
  beforeInput?: ReactNode;
  afterInput?: ReactNode;
  textInputProps?: TextInputProps;
  textInputContainerProps?: Omit<BoxProps, 'children'>;
}

export function TextField({
  ref,
  color = 'default',
  disabled = false,
  beforeInput,
  afterInput,
  textInputProps,
  textInputContainerProps,
  ...props
}: TextFieldProps) {
  const { colors } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  // A field that is not editable opens a sheet or a screen when it is pressed: render a text in place of an input.
  const isInput = textInputProps?.editable !== false;

  return (
    <Box {...props}>
      <FieldFrame color={color} disabled={disabled} backgroundColor="background">
        {beforeInput ? <Box marginLeft={TEXT_FIELD_HORIZONTAL_PADDING}>{beforeInput}</Box> : null}
        <Box flex={1} flexDirection="row" {...textInputContainerProps}>
          {isInput ? (
            <TextInput
              flex={1}
              // Let the input shrink: browsers keep it at least 20 characters wide, so that it would cover the next
              // field.
              minWidth={0}
              paddingHorizontal={TEXT_FIELD_HORIZONTAL_PADDING}
              paddingVertical={TEXT_FIELD_VERTICAL_PADDING}
              placeholderTextColor={colors.textFieldPlaceholderColor}
              editable={!disabled}
              selectTextOnFocus={disabled ? false : undefined}
              ref={ref}
              {...textInputProps}
              style={[{ color: colors.textFieldTextColor }, textInputProps?.style]}
              onFocus={(event) => {
                textInputProps?.onFocus?.(event);
                setIsFocused(true);
              }}
              onBlur={(event) => {
                textInputProps?.onBlur?.(event);
                setIsFocused(false);
              }}
            />
          ) : (
            <Text
              flex={1}
              numberOfLines={1}
              paddingHorizontal={TEXT_FIELD_HORIZONTAL_PADDING}
              paddingVertical={TEXT_FIELD_VERTICAL_PADDING}
              customColor={textInputProps.value ? 'textFieldTextColor' : 'textFieldPlaceholderColor'}
            >
              {textInputProps.value || textInputProps.placeholder}
            </Text>
          )}
        </Box>
        {afterInput ? (
          <Box
            marginRight={TEXT_FIELD_HORIZONTAL_PADDING}
            // Align the content after the input with the last line of a multiline text.
            alignSelf={textInputProps?.multiline ? 'flex-end' : undefined}
          >
            {afterInput}
          </Box>
        ) : null}
      </FieldFrame>
      {color === 'default' && <FocusOutline isShown={isFocused} />}
    </Box>
  );
}

const FADE_DURATION = 100;

function FocusOutline({ isShown }: { isShown: boolean }) {
  return (
    <TransitionBox
      pointerEvents="none"
      borderRadius="s"
      borderWidth={1}
      borderColor="primary"
      style={[StyleSheet.absoluteFill, getFade(isShown ? 1 : 0, FADE_DURATION)]}
    />
  );
}
