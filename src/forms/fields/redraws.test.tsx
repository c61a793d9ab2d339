import { TextInput } from '@/components/fields/TextInput';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { getTheme } from '@/components/theme/theme';
import { Text } from '@/components/primitives/Text';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { ControlledTextField } from './ControlledTextField';

jest.mock('@/components/fields/TextInput', () => {
  const actual = jest.requireActual('@/components/fields/TextInput');
  return { TextInput: jest.fn(actual.TextInput) };
});

const theme = getTheme(false);
const ThemeWrapper = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={theme}>{children}</ThemeProvider>
);

const NAMES = Array.from({ length: 20 }, (_, index) => `Champ ${index + 1}`);

function Form() {
  const form = useForm();
  // Forms that offer to save read this, and are drawn again with the first key.
  const { isDirty } = form.formState;
  return (
    <FormProvider {...form}>
      <Text>{isDirty ? 'Changé' : 'Inchangé'}</Text>
      {NAMES.map((name) => (
        <ControlledTextField
          key={name}
          controllerName={name}
          label={name}
          textFieldProps={{ textInputProps: { placeholder: name } }}
        />
      ))}
    </FormProvider>
  );
}

test('a key redraws its own field alone, also when it redraws the form', () => {
  render(<Form />, { wrapper: ThemeWrapper });
  const draw = jest.mocked(TextInput);
  draw.mockClear();
  fireEvent.changeText(screen.getByLabelText('Champ 7'), 'a');
  expect(screen.getByText('Changé')).toBeTruthy();
  expect(draw.mock.calls.map(([props]) => props['aria-label'])).toEqual(['Champ 7']);
});
