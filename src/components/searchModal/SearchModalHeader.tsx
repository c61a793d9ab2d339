import { useTranslation } from '@/i18n/useTranslation';
import { withTransitions } from '@/platform/transitions';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { Loading } from '../buttons/Loading';
import { TextField, type TextFieldProps } from '../fields/TextField';
import { GoBackTouchable } from '../page/GoBackTouchable';
import { Box, type BoxProps } from '../primitives/Box';
import { DeleteInputValuePressable } from './DeleteInputValuePressable';
import { useAutoFocusInput } from './useAutoFocusInput';

const FadingBox = withTransitions(Box);

const FADE = { transitionProperty: 'opacity', transitionDuration: '200ms' } as const;
const SHOWN = { ...FADE, opacity: 1 };
const HIDDEN = { ...FADE, opacity: 0 };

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
            <FadingBox aria-hidden={!isFetching} style={isFetching ? SHOWN : HIDDEN}>
              <Loading />
            </FadingBox>
            <FadingBox aria-hidden={!hasText} style={hasText ? SHOWN : HIDDEN}>
              <DeleteInputValuePressable disabled={!hasText} onPress={clearInput} />
            </FadingBox>
          </Box>
        }
      />
    </Box>
  );
}
