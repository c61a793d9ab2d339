import { TextInput } from '@/components/fields/TextInput';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { getTheme } from '@/components/theme/theme';
import { Text } from '@/components/primitives/Text';
import { fireEvent, render, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Profiler, type ReactNode } from 'react';
import { type FieldValues, FormProvider, useForm } from 'react-hook-form';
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

const onRender = jest.fn();

const MISSING = { 'Champ 7': { type: 'required', message: 'Il manque' } };

function Form() {
  const form = useForm({
    resolver: (values) => (values['Champ 7'] ? { values, errors: {} } : { values: {}, errors: MISSING }),
    reValidateMode: 'onSubmit',
  });
  // Reading `isDirty` makes the form render again with the first key, as in many screens.
  const { isDirty } = form.formState;
  return (
    <FormProvider {...form}>
      <Text>{isDirty ? 'Changé' : 'Inchangé'}</Text>
      <Text onPress={() => form.handleSubmit(() => undefined)()}>Vérifier</Text>
      {NAMES.map((name) => (
        <Profiler key={name} id={name} onRender={onRender}>
          <ControlledTextField<FieldValues>
            controllerName={name}
            label={name}
            textFieldProps={{ textInputProps: { placeholder: name } }}
          />
        </Profiler>
      ))}
    </FormProvider>
  );
}

test('typing renders only its own field, even when the form renders', () => {
  render(<Form />, { wrapper: ThemeWrapper });
  const renderInput = jest.mocked(TextInput);
  renderInput.mockClear();
  fireEvent.changeText(screen.getByLabelText('Champ 7'), 'a');
  expect(screen.getByText('Changé')).toBeTruthy();
  expect(renderInput.mock.calls.map(([props]) => props['aria-label'])).toEqual(['Champ 7']);
});

test('a validation renders only the fields whose errors change', async () => {
  render(<Form />, { wrapper: ThemeWrapper });
  const getRenderedFields = () => new Set(onRender.mock.calls.map(([name]) => name));
  onRender.mockClear();
  fireEvent.press(screen.getByText('Vérifier'));
  await screen.findByText('Il manque');
  expect(getRenderedFields()).toEqual(new Set(['Champ 7']));

  fireEvent.changeText(screen.getByLabelText('Champ 7'), 'a');
  onRender.mockClear();
  fireEvent.press(screen.getByText('Vérifier'));
  await waitForElementToBeRemoved(() => screen.queryByText('Il manque'));
  expect(getRenderedFields()).toEqual(new Set(['Champ 7']));
});
