import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { AppState } from 'react-native';
import { deviceLocation } from './location';

jest.mock('expo-location', () => ({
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
