import type { HoldBackButton } from './holdTypes';

let holds = 0;

/** Going back uses up an extra step of the history, which is put back each time. */
export const holdBackButton: HoldBackButton = () => {
  holds += 1;
  if (holds === 1) {
    addStep();
    window.addEventListener('popstate', putStepBack, { capture: true });
  }
  return () => {
    holds -= 1;
    if (holds > 0) return;
    window.removeEventListener('popstate', putStepBack, { capture: true });
    window.addEventListener('popstate', keepFromNavigation, { capture: true, once: true });
    window.history.back();
  };
};

function addStep() {
  window.history.pushState(window.history.state, '');
}

function putStepBack(event: PopStateEvent) {
  keepFromNavigation(event);
  addStep();
}

function keepFromNavigation(event: PopStateEvent) {
  event.stopImmediatePropagation();
}
