import type { HoldBackButton } from './holdTypes';

let holds: { onPress?: () => void }[] = [];

/** The addresses on screen when holds ended whose extra step is on its way out. */
const endedAt: string[] = [];

/** A window calls its listeners in the order in which they came: this one has to come before the navigation's. */
export function prepareBackButton(): void {
  window.addEventListener('popstate', (event) => {
    const address = endedAt.shift();
    if (address === undefined && holds.length === 0) return;
    event.stopImmediatePropagation();
    if (address === undefined) {
      addStep();
      holds.at(-1)?.onPress?.();
    } else {
      // The step below has the address from before the hold, to which the navigation would return later.
      window.history.replaceState(window.history.state, '', address);
    }
  });
}

/** Going back uses up an extra step of the history, which is put back each time. */
export const holdBackButton: HoldBackButton = (onPress) => {
  const hold = { onPress };
  if (holds.length === 0) addStep();
  holds = [...holds, hold];
  return () => {
    holds = holds.filter((other) => other !== hold);
    if (holds.length > 0) return;
    endedAt.push(window.location.href);
    window.history.back();
  };
};

function addStep() {
  window.history.pushState(window.history.state, '');
}
