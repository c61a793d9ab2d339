import type { AddBackButtonListener, HoldBackButton } from './back-button';

let holds: { onPress?: () => void }[] = [];

/** Pending `history.go` calls of the app: their "popstate" events are no presses of the back button. */
let ownMoves = 0;

/**
 * Call this before the navigation starts: the navigation's "popstate" listener must come after the one added here,
 * which can stop the event.
 */
export function prepareBackButton(): void {
  const { history } = window;
  const go = history.go.bind(history);
  history.go = (steps) => {
    ownMoves += 1;
    go(steps);
  };
  // Add a second history entry: going back from the first one would leave the page without a "popstate" event.
  if (history.state === null) history.pushState(null, '');

  /** Reports the press that `history.forward` is undoing. Called once the page has its address again. */
  let reportPress: (() => void) | undefined;
  window.addEventListener('popstate', (event) => {
    if (reportPress) {
      event.stopImmediatePropagation();
      reportPress();
      reportPress = undefined;
    } else if (ownMoves > 0) {
      ownMoves -= 1;
    } else if (holds.length > 0) {
      event.stopImmediatePropagation();
      const hold = holds.at(-1);
      reportPress = () => hold?.onPress?.();
      history.forward();
    }
  });
}

export const holdBackButton: HoldBackButton = (onPress) => {
  const hold = { onPress };
  holds = [...holds, hold];
  return () => {
    holds = holds.filter((other) => other !== hold);
  };
};

/** In browsers the back button changes the history, which the navigation follows. */
export const addBackButtonListener: AddBackButtonListener = () => () => {};

export function isBackButtonPressed(): boolean {
  return window.event?.type === 'popstate';
}
