import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { useHasNetworkAccess } from './network';

jest.unmock('@react-native-community/netinfo');

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const setAppState = (state: string) =>
  act(async () => DeviceEventEmitter.emit('appStateDidChange', { app_state: state }));

/** Renders the hook on a device that reports this state. iOS does not report `isInternetReachable`. */
async function renderOn(state: { isConnected: boolean; type: string }) {
  NativeModules.RNCNetInfo.getCurrentState.mockResolvedValue(state);
  const { result } = renderHook(useHasNetworkAccess);
  await act(async () => {});
  return result;
}

test.each([
  [true, { isConnected: true, type: 'wifi' }],
  [true, { isConnected: false, type: 'unknown' }],
  [false, { isConnected: false, type: 'none' }],
])('network access is %p for %p, without a request to any server', async (hasAccess, state) => {
  global.fetch = jest.fn();
  const result = await renderOn(state);
  await wait(3000);
  expect(result.current).toBe(hasAccess);
  expect(global.fetch).not.toHaveBeenCalled();
});

test('only a loss of 3 seconds in the foreground counts, and ends with the next connection', async () => {
  const result = await renderOn({ isConnected: false, type: 'none' });
  await setAppState('background');
  await wait(60_000);
  await setAppState('active');
  await wait(2900);
  expect(result.current).toBe(true);
  await wait(100);
  expect(result.current).toBe(false);
  await act(async () =>
    DeviceEventEmitter.emit('netInfo.networkStatusDidChange', { isConnected: true, type: 'wifi' }),
  );
  expect(result.current).toBe(true);
});
