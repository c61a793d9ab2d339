import { useNetInfo } from '@react-native-community/netinfo';

/** False only when the device says that it is not connected. */
export function useHasNetworkAccess(): boolean {
  return useNetInfo().isConnected !== false;
}
