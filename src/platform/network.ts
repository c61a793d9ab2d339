import { useNetInfoInstance } from '@react-native-community/netinfo';

/** On iOS the package would ask a server on the internet every minute whether it can be reached. */
const CONFIGURATION = { reachabilityShouldRun: () => false };

/** False only when the device says that it is not connected. */
export function useHasNetworkAccess(): boolean {
  return useNetInfoInstance(false, CONFIGURATION).netInfo.isConnected !== false;
}
