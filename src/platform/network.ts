import { useNetInfoInstance } from '@react-native-community/netinfo';
import { useEffect, useState } from 'react';
import { startForegroundTimer } from './startForegroundTimer';

/** Turn off the package's own check, which sends a request to a public server every minute on iOS. */
const CONFIGURATION = { reachabilityShouldRun: () => false };

/** Phones lose their connection for a moment when they are unlocked or change the network. In milliseconds. */
const TIME_TO_RECONNECT = 3000;

/** True until the device has been without a connection for some time, in the foreground. */
export function useHasNetworkAccess(): boolean {
  const { isConnected, type } = useNetInfoInstance(false, CONFIGURATION).netInfo;
  // Android reports a network that it does not know as no connection.
  const isDisconnected = isConnected === false && String(type) !== 'unknown';
  const [isOffline, setIsOffline] = useState(false);

  useEffect(() => {
    if (!isDisconnected) return;
    const stopTimer = startForegroundTimer(() => setIsOffline(true), TIME_TO_RECONNECT);
    return () => {
      stopTimer();
      setIsOffline(false);
    };
  }, [isDisconnected]);

  return !isOffline;
}
