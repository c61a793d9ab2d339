import { act, renderHook } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { useHasNetworkAccess } from './network';

jest.unmock('@react-native-community/netinfo');

test('the device alone says whether it is connected; nobody on the internet is asked', async () => {
  global.fetch = jest.fn();
  for (const isConnected of [true, false]) {
    // An iPhone says nothing of the internet behind its connection.
    NativeModules.RNCNetInfo.getCurrentState.mockResolvedValue({ isConnected });
    const { result } = renderHook(useHasNetworkAccess);
    expect(result.current).toBe(true);
    await act(async () => {});
    expect(result.current).toBe(isConnected);
  }
  expect(global.fetch).not.toHaveBeenCalled();
});
