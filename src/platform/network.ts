import { useNetInfoInstance } from '@react-native-community/netinfo';

/** Turn off the package's own check, which sends a request to a public server every minute on iOS. */
const CONFIGURATION = { reachabilityShouldRun: () => false };

/** True until the device reports that it is offline. */
export function useHasNetworkAccess(): boolean {
  return useNetInfoInstance(false, CONFIGURATION).netInfo.isConnected !== false;
}
