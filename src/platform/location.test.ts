import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { AppState } from 'react-native';
import { deviceLocation } from './location';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getProviderStatusAsync: async () => ({}),
  getCurrentPositionAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

test('a request for the permission ends when the phone is locked before the user has answered', async () => {
  const undecided = { granted: false, canAskAgain: true };
  jest.mocked(requestForegroundPermissionsAsync).mockReturnValue(new Promise(() => {}));
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(undecided as never);
  const listen = jest.spyOn(AppState, 'addEventListener');

  const request = deviceLocation.requestPermission();
  const changeState = listen.mock.calls[0]![1];
  changeState('background');
  changeState('active');
  expect(await request).toBe(undecided);
});

test('a recent position counts as the current one if the phone fails to find it, or looks for long', async () => {
  jest.useFakeTimers();
  const read = jest.mocked(getCurrentPositionAsync);
  const recent = { coords: { latitude: 45.7, longitude: 4.8 }, timestamp: 0 };
  jest.mocked(getLastKnownPositionAsync).mockResolvedValue(recent as never);

  read.mockReturnValue(new Promise(() => {}));
  const slow = deviceLocation.getCurrentPosition();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await slow).toBe(recent);

  read.mockRejectedValue(new Error('No position'));
  expect(await deviceLocation.getCurrentPosition()).toBe(recent);

  jest.mocked(getLastKnownPositionAsync).mockResolvedValue(null);
  await expect(deviceLocation.getCurrentPosition()).rejects.toThrow('No position');
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
