import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { getTheme } from '@/components/theme/theme';
import { Text } from '@/components/primitives/Text';
import * as system from '@/platform/system';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { FormProvider, type Resolver, useForm, useWatch } from 'react-hook-form';
import { ControlledTextField } from './ControlledTextField';

interface Values {
  Nom?: string;
  Code?: string;
}

const resolver: Resolver = (values) => {
  const missing = ['Nom', 'Code'].filter((name) => !values[name]);
  const errors = missing.map((name) => [name, { type: 'required', message: `${name} manque` }]);
  return missing.length > 0 ? { values: {}, errors: Object.fromEntries(errors) } : { values, errors: {} };
};

function Form() {
  const form = useForm({ resolver, reValidateMode: 'onSubmit' });
  const name = useWatch({ control: form.control, name: 'Nom' });
  return (
    <ThemeProvider theme={getTheme(false)}>
      <FormProvider {...form}>
        <Text onPress={() => form.handleSubmit(() => undefined)()}>Envoyer</Text>
        <ControlledTextField<Values> controllerName="Nom" label="Nom" />
        {name ? <ControlledTextField<Values> controllerName="Code" label="Code" /> : null}
      </FormProvider>
    </ThemeProvider>
  );
}

test('a field that appears after a failed submit has no message before the next submit', async () => {
  render(<Form />);
  fireEvent.press(screen.getByText('Envoyer'));
  await screen.findByText('Nom manque');

  fireEvent.changeText(screen.getByLabelText('Nom'), 'Camille');
  expect(screen.getByLabelText('Code')).toBeTruthy();
  expect(screen.queryByText('Code manque')).toBeNull();
  expect(screen.getByText('Nom manque')).toBeTruthy();

  fireEvent.press(screen.getByText('Envoyer'));
  await screen.findByText('Code manque');
  await waitFor(() => expect(screen.queryByText('Nom manque')).toBeNull());
});

test('VoiceOver, which knows no live regions, is told the error of a field', async () => {
  const iPhone = jest.replaceProperty(system, 'operatingSystem', 'ios');
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(<Form />);
  fireEvent.press(screen.getByText('Envoyer'));
  await screen.findByText('Nom manque');
  expect(announce.mock.calls).toEqual([['Nom : Nom manque', { queue: true }]]);
  iPhone.restore();
});
