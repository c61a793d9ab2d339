import { act, renderHook } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { useHasNetworkAccess } from './network';

jest.unmock('@react-native-community/netinfo');

test('the connection state comes from the device, without a request to any server', async () => {
  global.fetch = jest.fn();
  for (const isConnected of [true, false]) {
    // iOS does not report `isInternetReachable`.
    NativeModules.RNCNetInfo.getCurrentState.mockResolvedValue({ isConnected });
    const { result } = renderHook(useHasNetworkAccess);
    expect(result.current).toBe(true);
    await act(async () => {});
    expect(result.current).toBe(isConnected);
  }
  expect(global.fetch).not.toHaveBeenCalled();
});
