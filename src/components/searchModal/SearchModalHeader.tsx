import { useTranslation } from '@/i18n/useTranslation';
import { operatingSystem } from '@/platform/system';
import CloseIcon from '@assets/icons/close.svg';
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import { Loading } from '../buttons/Loading';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { TextField, type TextFieldProps } from '../fields/TextField';
import { TextFieldIcon } from '../fields/TextFieldIcon';
import { GoBackTouchable } from '../page/GoBackTouchable';
import { Box, type BoxProps } from '../primitives/Box';
import { Fade } from '../primitives/Fade';

const FADE_DURATION = 200;

interface SearchModalHeaderProps extends Omit<BoxProps, 'children'> {
  inputValue: string;
  onInputChange: (text: string) => void;
  textFieldProps?: Omit<TextFieldProps, 'ref' | 'afterInput'>;
  isFetching: boolean;
}

export function SearchModalHeader({
  inputValue,
  onInputChange,
  textFieldProps,
  isFetching,
  ...props
}: SearchModalHeaderProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'searchModal.input' });
  const input = useRef<TextInput>(null);
  useAutoFocusInput(input);
  const hasText = inputValue !== '';

  const clearInput = () => {
    onInputChange('');
    input.current?.focus();
  };

  return (
    <Box flexDirection="row" alignItems="center" {...props}>
      <GoBackTouchable />
      <TextField
        flex={1}
        {...textFieldProps}
        ref={input}
        textInputProps={{
          placeholder: t('placeholder'),
          returnKeyType: 'search',
          ...textFieldProps?.textInputProps,
          value: inputValue,
          onChangeText: onInputChange,
        }}
        afterInput={
          <Box flexDirection="row" alignItems="center" gap="s">
            <Fade isShown={isFetching} duration={FADE_DURATION}>
              <Loading />
            </Fade>
            <Fade isShown={hasText} duration={FADE_DURATION}>
              <DeleteInputValuePressable onPress={clearInput} />
            </Fade>
          </Box>
        }
      />
    </Box>
  );
}

/**
 * Android opens the keyboard only after the screen's transition: wait this long before focusing the input, in
 * milliseconds.
 */
const DELAY = operatingSystem === 'android' ? 200 : 0;

/** Focuses the input once, when its screen has the focus for the first time. */
function useAutoFocusInput(input: RefObject<TextInput | null>): void {
  const isFocused = useIsFocused();
  const hasFocusedInput = useRef(false);

  useEffect(() => {
    if (!isFocused || hasFocusedInput.current) return undefined;
    const focusInput = () => {
      hasFocusedInput.current = true;
      input.current?.focus();
    };
    if (DELAY === 0) return focusInput();
    const timer = setTimeout(focusInput, DELAY);
    return () => clearTimeout(timer);
  }, [isFocused, input]);
}

/** The button inside a text field that clears the text. */
export function DeleteInputValuePressable(props: Omit<PressableHighlightProps, 'children'>) {
  return (
    <PressableHighlight aria-label={ACCESSIBILITY_NAMES.clearField} hitSlop={11} {...props}>
      <TextFieldIcon icon={CloseIcon} />
    </PressableHighlight>
  );
}
