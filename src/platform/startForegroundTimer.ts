import { AppState } from 'react-native';

/**
 * Runs `action` after the app has been in the foreground for `time` milliseconds. A usual timer that is due in the
 * background fires as soon as the app returns. Returns a function that stops the timer.
 */
export function startForegroundTimer(action: () => void, time: number): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const start = () => {
    clearTimeout(timer);
    timer = setTimeout(() => AppState.currentState !== 'background' && action(), time);
  };
  start();
  const subscription = AppState.addEventListener('change', start);
  return () => {
    subscription.remove();
    clearTimeout(timer);
  };
}
