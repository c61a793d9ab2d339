import type { HoldBackButton } from './holdTypes';

let holds = 0;

/** The addresses on screen when holds ended whose extra step is on its way out. */
const endedAt: string[] = [];

/** A window calls its listeners in the order in which they came: this one has to come before the navigation's. */
export function prepareBackButton(): void {
  window.addEventListener('popstate', (event) => {
    const address = endedAt.shift();
    if (address === undefined && holds === 0) return;
    event.stopImmediatePropagation();
    if (address === undefined) addStep();
    // The step below has the address from before the hold, to which the navigation would return later.
    else window.history.replaceState(window.history.state, '', address);
  });
}

/** Going back uses up an extra step of the history, which is put back each time. */
export const holdBackButton: HoldBackButton = () => {
  holds += 1;
  if (holds === 1) addStep();
  return () => {
    holds -= 1;
    if (holds > 0) return;
    endedAt.push(window.location.href);
    window.history.back();
  };
};

function addStep() {
  window.history.pushState(window.history.state, '');
}
