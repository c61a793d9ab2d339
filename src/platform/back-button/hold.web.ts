import type { HoldBackButton } from './holdTypes';

let holds: { onPress?: () => void }[] = [];

/** Whether the extra step lies on top of the history, which a press of the back button uses up. */
let hasExtraStep = false;

/**
 * The ways back that the app itself has asked for and that are still to come: none of them is a press. One that ends a
 * hold keeps the address on screen.
 */
const ownWays: { address?: string }[] = [];

/** What the navigation has added meanwhile. */
let waitingSteps: Parameters<History['pushState']>[] = [];

/** A window calls its listeners in the order in which they came: this one has to come before the navigation's. */
export function prepareBackButton(): void {
  const { history } = window;
  // So the navigation goes back when screens are taken away. It knows nothing of the extra step.
  const go = history.go.bind(history);
  history.go = (steps = 0) => {
    ownWays.push({});
    go(hasExtraStep ? steps - 1 : steps);
    hasExtraStep = false;
  };
  // So it goes on when a screen opens, which takes the place of the extra step.
  const push = history.pushState.bind(history);
  history.pushState = (...step) => {
    if (isHoldEnding()) {
      waitingSteps.push(step);
    } else if (hasExtraStep) {
      history.replaceState(...step);
      hasExtraStep = false;
      addExtraStep();
    } else push(...step);
  };

  window.addEventListener('popstate', (event) => {
    const ownWay = ownWays.shift();
    const isPressHeld = !ownWay && hasExtraStep;
    if (isPressHeld || ownWay?.address !== undefined) event.stopImmediatePropagation();
    // The step below has the address from before the hold, to which the navigation would return later.
    if (ownWay?.address !== undefined) history.replaceState(history.state, '', ownWay.address);
    if (isPressHeld) hasExtraStep = false;
    if (!isHoldEnding()) {
      waitingSteps.forEach((step) => push(...step));
      waitingSteps = [];
    }
    addExtraStep();
    if (isPressHeld) holds.at(-1)?.onPress?.();
  });
}

export const holdBackButton: HoldBackButton = (onPress) => {
  const hold = { onPress };
  holds = [...holds, hold];
  addExtraStep();
  return () => {
    holds = holds.filter((other) => other !== hold);
    if (holds.length > 0 || !hasExtraStep) return;
    hasExtraStep = false;
    ownWays.push({ address: window.location.href });
    window.history.back();
  };
};

/** What is on its way back would take a new step with it: that comes afterwards. */
function isHoldEnding(): boolean {
  return ownWays.some(({ address }) => address !== undefined);
}

function addExtraStep() {
  if (hasExtraStep || holds.length === 0 || ownWays.length > 0) return;
  window.history.pushState(window.history.state, '');
  hasExtraStep = true;
}
