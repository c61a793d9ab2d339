import { AppState } from 'react-native';

/** Resolves when the app next returns to the foreground. */
export const waitForForeground = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
