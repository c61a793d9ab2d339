import { log } from '@/core/log';
import { focusManager } from '@tanstack/react-query';
import { useEffect, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Refetches the queries on screen when the app returns to the foreground. */
export function useConfigureQueries(): void {
  const appState = useAppState();

  useEffect(() => {
    // iOS also reports "inactive" on the way to the background: ignore it.
    if (appState !== 'active' && appState !== 'background') return;
    const isFocused = appState === 'active';
    log('useConfigureQueries', `App state is now ${appState}, setting focus state to ${isFocused}.`);
    // Avoid a second fetch at start, when the app is in the foreground already.
    if (focusManager.isFocused() !== isFocused) focusManager.setFocused(isFocused);
  }, [appState]);
}

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** Returns the system's name for the state of the app, such as "active" in the foreground. */
function useAppState() {
  return useSyncExternalStore(subscribe, () => AppState.currentState);
}
