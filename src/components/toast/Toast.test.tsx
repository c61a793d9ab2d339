import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Toast } from './Toast';
import type { ToastOperations } from './types';
import { useToast } from './useToast';

let toast: ToastOperations;

beforeEach(() => {
  jest.useFakeTimers();
  toast = renderHook(useToast, { wrapper: Toast }).result.current;
});

const show = (title: string, visibilityTime?: number, onPress?: () => void) =>
  act(() => toast.showToast({ type: 'info', title, visibilityTime, onPress }));
const wait = (duration: number) => act(() => jest.advanceTimersByTime(duration));

test('a new toast takes the place of the one shown and stays its whole time', () => {
  show('Premier');
  wait(3000);
  show('Second');
  expect(screen.queryByText('Premier')).toBeNull();

  wait(3999);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByText('Second')).toBeNull();
});

test('a pressed toast runs its action and leaves no timer that would hide the next one', () => {
  const onPress = jest.fn();
  show('Premier', 1000, onPress);
  fireEvent.press(screen.getByText('Premier'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Premier')).toBeNull();

  show('Second');
  wait(1000);
  expect(screen.getByText('Second')).toBeOnTheScreen();
});
