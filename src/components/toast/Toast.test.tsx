import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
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

test('a new toast replaces the current one and stays for its full time', () => {
  show('Premier');
  wait(3000);
  show('Second');
  expect(screen.queryByText('Premier')).toBeNull();

  wait(3999);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByText('Second')).toBeNull();
});

test('a press on a toast runs its action and hides it, and its timer does not hide the next toast', () => {
  const onPress = jest.fn();
  show('Premier', 1000, onPress);
  fireEvent.press(screen.getByText('Premier'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Premier')).toBeNull();

  show('Second');
  wait(1000);
  expect(screen.getByText('Second')).toBeOnTheScreen();
});

test('a toast that appeared in the background stays for its full time after the return to the app', () => {
  const setAppState = (state: string) =>
    act(() => DeviceEventEmitter.emit('appStateDidChange', { app_state: state }));
  setAppState('background');
  show('Echec');
  wait(60_000);
  setAppState('active');
  wait(3999);
  expect(screen.getByText('Echec')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByText('Echec')).toBeNull();
});
