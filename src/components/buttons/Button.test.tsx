import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createItemMemory, RowContext } from '../actions/itemMemory';
import { Button } from './Button';

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Payer' }));

test('a button ignores presses while its action runs and works again afterwards, even if the action failed', async () => {
  let end = () => {};
  const onPress = jest.fn(
    () =>
      new Promise<void>((_resolve, reject) => {
        end = () => reject(new Error('refused'));
      }),
  );
  render(<Button onPress={() => onPress().catch(() => {})}>Payer</Button>);

  press();
  press();
  expect(onPress).toHaveBeenCalledTimes(1);

  await act(async () => end());
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a list row that is recycled during a slow action has a button that works for the new item', () => {
  const onPress = jest.fn(() => new Promise(() => {}));
  const row = (itemKey: string) => (
    <RowContext value={{ itemKey, memory: createItemMemory() }}>
      <Button onPress={onPress}>Payer</Button>
    </RowContext>
  );
  render(row('first'));
  press();
  press();
  screen.rerender(row('second'));
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([
  ['loading', { loading: true }, 2],
  ['busy', { busy: true }, 0],
  ['disabled', { disabled: true }, 0],
])('a %s button keeps its name and handles %j of two presses', (_state, props, presses) => {
  const onPress = jest.fn();
  render(
    <Button onPress={onPress} {...props}>
      Payer
    </Button>,
  );

  press();
  press();
  expect(onPress).toHaveBeenCalledTimes(presses);
});
