import { RefusedRequestError, ShownError } from '@/api/getErrorFromResponse';
import type { FieldErrors } from '@/api/transport/types';
import { Button } from '@/components/buttons/Button';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { getTheme } from '@/components/theme/theme';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { Toast } from '@/components/toast/Toast';
import { queryClient } from '@/queries/queryClient';
import { NavigationContainer, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createContext, use } from 'react';
import { AppState, DeviceEventEmitter, Platform } from 'react-native';
import { z } from 'zod';
import { ControlledTextField } from '../fields/ControlledTextField';
import { optionalTextSchema, textSchema } from '../schemas/rules';
import { createWizardStack } from './createWizardStack';
import { StepFooter } from './StepFooter';
import type { StepsValues, WizardData } from './types';
import { useStepNavigation } from './useStepNavigation';
import { useStepsValues } from './useStepsValues';
import { WizardScreen, type WizardScreenProps } from './WizardScreen';

afterAll(() => queryClient.clear());

const ProfileCard = () => {
  const navigation = useNavigation();
  return <Button onPress={() => navigation.navigate('Profile' as never)}>Karim</Button>;
};

const createStep = (name: string, text = ''): WizardData[string] => ({
  component: () => (
    <>
      <ControlledTextField<{ text: string }> controllerName="text" label={name} />
      <ProfileCard />
      <StepFooter />
    </>
  ),
  getValidationSchema: () => z.object({ text: optionalTextSchema }),
  getDefaultValues: () => ({ text }),
});

const data: WizardData = { one: createStep('one'), two: createStep('two'), three: createStep('three') };

const SettingsContext = createContext<Partial<WizardScreenProps>>({});
const ValuesContext = createContext({} as ReturnType<typeof useStepsValues>);

const Steps = createWizardStack('Step', function Step() {
  const { step } = useStepNavigation();
  const { stepsValues, setStepValues } = use(ValuesContext);
  return (
    <WizardScreen
      data={data}
      stepsValues={stepsValues}
      setCurrentStepValues={(values) => setStepValues(step, values)}
      onFinish={async () => undefined}
      {...use(SettingsContext)}
    />
  );
});

/** A stack with another screen to go to. */
const Stack = createStackNavigator<{ Wizard: { step: string }; Profile: undefined }>();
const WizardPage = () => <Steps initialParams={useRoute<RouteProp<{ Wizard: { step: string } }>>().params} />;

function Wizard({ step = 'one', ...settings }: Partial<WizardScreenProps> & { step?: string }) {
  return (
    <ThemeProvider theme={getTheme(false)}>
      <QueryClientProvider client={queryClient}>
        <Toast>
          <SettingsContext value={settings}>
            <ValuesContext value={useStepsValues()}>
              <NavigationContainer>
                <Stack.Navigator>
                  <Stack.Screen name="Wizard" component={WizardPage} initialParams={{ step }} />
                  <Stack.Screen name="Profile">{() => null}</Stack.Screen>
                </Stack.Navigator>
              </NavigationContainer>
            </ValuesContext>
          </SettingsContext>
        </Toast>
      </QueryClientProvider>
    </ThemeProvider>
  );
}

const getField = (label: string) => screen.getByLabelText(label);
const pressBackButton = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
const press = async (label: string) => {
  const button = await screen.findByText(label);
  await act(async () => void fireEvent.press(button));
};

const findTopScreen = () =>
  screen.root.findAll(({ props }) => typeof props.onDismissed === 'function').at(-1)!;

/** A swipe from the left edge of an iPhone. The native stack reports the dismissed screen afterwards. */
const swipeBack = () =>
  act(async () => {
    const { gestureEnabled = true, onDismissed } = findTopScreen().props;
    if (gestureEnabled) onDismissed({ nativeEvent: { dismissCount: 1 } });
  });

test('a wizard opened at its last step has the earlier steps below it, and the back button saves the step', async () => {
  render(<Wizard step="three" />);
  await act(async () => {});
  await pressBackButton();
  fireEvent.changeText(getField('two'), 'second');
  await pressBackButton();
  expect(screen.queryByLabelText('two')).toBeNull();

  await press('Suivant');
  expect(screen.queryByLabelText('two')).toBeNull();
  expect(await screen.findByLabelText('two')).toHaveDisplayValue('second');
});

test('a step shows although the app was paused while its screen moved in', async () => {
  render(<Wizard />);
  AppState.currentState = 'background';
  await press('Suivant');
  expect(await screen.findByLabelText('two', {}, { timeout: 2000 })).toBeVisible();
  AppState.currentState = 'active';
});

test('a form follows its record until the user submits or types, and is reset when all saved values are removed', async () => {
  let endSending = () => {};
  const onFinish = () => new Promise<void>((resolve) => (endSending = resolve));
  const getWizard = (text: string, stepsValues: StepsValues) => (
    <Wizard data={{ one: createStep('one', text) }} stepsValues={stepsValues} onFinish={onFinish} />
  );
  const saved = { other: {} };
  const { rerender } = render(getWizard('first', saved));
  rerender(getWizard('refreshed', saved));
  expect(getField('one')).toHaveDisplayValue('refreshed');

  await press('Valider');
  rerender(getWizard('refreshed by what was sent', saved));
  expect(getField('one')).toHaveDisplayValue('refreshed');
  await act(async () => endSending());

  fireEvent.changeText(getField('one'), 'typed');
  rerender(getWizard('refreshed again', saved));
  expect(getField('one')).toHaveDisplayValue('typed');

  rerender(getWizard('', {}));
  expect(getField('one')).toHaveDisplayValue('');
});

const refuse = (errors: FieldErrors) => Promise.reject(new RefusedRequestError('', 422, errors));

test.each([
  ['names a field', () => refuse({ text: ['est trop court'] }), 'est trop court'],
  ['names what no field shows', () => refuse({ price: ['Le prix a changé'] }), 'Le prix a changé'],
  ['says why', () => Promise.reject(new ShownError('Trop tard')), 'Trop tard'],
  ['says nothing', () => Promise.reject({}), "Une erreur s'est produite"],
])('a refused finish that %s shows the message', async (_case, onFinish, message) => {
  render(<Wizard data={{ one: createStep('one') }} onFinish={onFinish} />);
  await press('Valider');
  expect(screen.getByText(message, { exact: false })).toBeTruthy();
});

test.each([
  ['city', 'Certains champs ne sont pas valides (en rouge)'],
  ['country', 'Certains champs sont invalides'],
])('where the %s is missing, the footer mentions red fields only if there are any', async (part, text) => {
  const one: WizardData[string] = {
    component: () => (
      <>
        <ControlledTextField<{ home: { city: string } }> controllerName="home.city" label="Ville" />
        <StepFooter />
      </>
    ),
    getValidationSchema: () => z.object({ home: z.object({ [part]: textSchema }) }),
    getDefaultValues: () => ({ home: { city: '' } }),
  };
  render(<Wizard data={{ one }} />);
  await press('Valider');
  expect(screen.getByText(text)).toBeTruthy();
});

test('a refused field of an earlier step shows its message in that step', async () => {
  const two: WizardData[string] = { ...createStep('two'), component: StepFooter };
  const onFinish = () => refuse({ text: ['est trop court'] });
  render(<Wizard data={{ one: createStep('one'), two }} onFinish={onFinish} />);
  await press('Suivant');
  await press('Valider');
  expect(getField('one')).toBeVisible();
  expect(screen.getByText('est trop court')).toBeVisible();
});

test('values that are not in the schema of a step are kept', async () => {
  const onFinish = jest.fn();
  const one: WizardData[string] = {
    ...createStep('one'),
    getValidationSchema: () =>
      z.object({ card: z.object({ name: z.string() }), slots: z.array(z.object({})) }),
    getDefaultValues: () => ({ text: 'typed', card: { id: 7, name: 'Visa' }, slots: [{ id: 1 }] }),
  };
  render(<Wizard data={{ one }} onFinish={onFinish} />);
  await press('Valider');
  expect(onFinish).toHaveBeenCalledWith({
    currentStepValues: { text: 'typed', card: { id: 7, name: 'Visa' }, slots: [{ id: 1 }] },
  });
});

const goOn = async () => {
  await press('Suivant');
  await screen.findByLabelText('two');
};

test.each<[string, () => Promise<void>, () => Promise<void>]>([
  ['"Retour"', () => press('Retour'), goOn],
  ['the back button', pressBackButton, goOn],
  ['a swipe', swipeBack, goOn],
  ['a card that opens another screen', () => press('Karim'), swipeBack],
])('%s does nothing while an action runs, and keeps typed text afterwards', async (...way) => {
  const [, leave, comeBack] = way;
  jest.replaceProperty(Platform, 'OS', 'ios');
  let fail: (error: Error) => void = () => {};
  const onNextStep = jest.fn(async () => {});
  onNextStep.mockReturnValueOnce(new Promise((_resolve, reject) => (fail = reject)));
  render(<Wizard step="two" onNextStep={onNextStep} />);
  await act(async () => {});
  fireEvent.changeText(getField('two'), 'typed');

  await press('Suivant');
  await leave();
  expect(getField('two')).toBeVisible();
  await act(async () => fail(new ShownError('Trop tard')));
  expect(screen.getByText('Trop tard')).toBeVisible();

  await leave();
  expect(screen.queryByLabelText('two')).toBeNull();
  await comeBack();
  expect(getField('two')).toHaveDisplayValue('typed');
});

test('an action that fails after its step was swiped away shows a toast', async () => {
  let fail: (error: Error) => void = () => {};
  render(<Wizard step="two" onNextStep={() => new Promise((_resolve, reject) => (fail = reject))} />);
  await act(async () => {});
  const finishSwipe = findTopScreen().props.onDismissed;
  await press('Suivant');
  await act(async () => finishSwipe({ nativeEvent: { dismissCount: 1 } }));
  expect(getField('one')).toBeVisible();
  await act(async () => fail(new ShownError('Trop tard')));
  expect(screen.getByText('Trop tard')).toBeVisible();
});
