import { log } from '@/core/log';
import { focusManager } from '@tanstack/react-query';
import { useEffect, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Returning to the foreground refreshes what is on screen and stale. */
export function useConfigureQueries(): void {
  const appState = useAppState();

  useEffect(() => {
    // iOS passes through a third state on the way, which changes nothing.
    if (appState !== 'active' && appState !== 'background') return;
    const isFocused = appState === 'active';
    log('useConfigureQueries', `App state is now ${appState}, setting focus state to ${isFocused}.`);
    // What the start reads is not asked for twice.
    if (focusManager.isFocused() !== isFocused) focusManager.setFocused(isFocused);
  }, [appState]);
}

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** Whether the app is in the foreground, as the system names it. */
function useAppState() {
  return useSyncExternalStore(subscribe, () => AppState.currentState);
}
