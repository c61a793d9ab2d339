import { log } from '@/core/log';
import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useAppState } from './useAppState';

/** Returning to the foreground refreshes what is on screen and stale. */
export function useConfigureQueries(): void {
  const appState = useAppState();

  useEffect(() => {
    // iOS passes through a third state on the way, which changes nothing.
    if (appState !== 'active' && appState !== 'background') return;
    const isFocused = appState === 'active';
    log('useConfigureQueries', `App state is now ${appState}, setting focus state to ${isFocused}.`);
    focusManager.setFocused(isFocused);
  }, [appState]);
}
