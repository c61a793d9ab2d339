import { useTranslation } from '@/i18n/useTranslation';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { Loading } from '../buttons/Loading';
import { TextField, type TextFieldProps } from '../fields/TextField';
import { GoBackTouchable } from '../page/GoBackTouchable';
import { Box, type BoxProps } from '../primitives/Box';
import { Fade } from '../primitives/Fade';
import { DeleteInputValuePressable } from './DeleteInputValuePressable';
import { useAutoFocusInput } from './useAutoFocusInput';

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
