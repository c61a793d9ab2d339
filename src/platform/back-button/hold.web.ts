import type { HoldBackButton } from './holdTypes';

let holds: { onPress?: () => void }[] = [];

/** Moves in the browser's history that the app itself has asked for: none of them is a press. */
let ownMoves = 0;

/** A window calls its listeners in the order in which they came: this one has to come before the navigation's. */
export function prepareBackButton(): void {
  const { history } = window;
  const go = history.go.bind(history);
  history.go = (steps) => {
    ownMoves += 1;
    go(steps);
  };
  // A press on the first page must stay in the app to be heard.
  if (history.state === null) history.pushState(null, '');

  /** The press is undone, and heard once the page has its address again. */
  let hearPress: (() => void) | undefined;
  window.addEventListener('popstate', (event) => {
    if (hearPress) {
      event.stopImmediatePropagation();
      hearPress();
      hearPress = undefined;
    } else if (ownMoves > 0) {
      ownMoves -= 1;
    } else if (holds.length > 0) {
      event.stopImmediatePropagation();
      const hold = holds.at(-1);
      hearPress = () => hold?.onPress?.();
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
