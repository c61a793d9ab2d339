import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** Whether the app is in the foreground, as the system names it. */
export function useAppState() {
  return useSyncExternalStore(subscribe, () => AppState.currentState);
}
