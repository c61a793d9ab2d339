import type { DisplayedSteps } from './types';

interface PressQuestion {
  displayedStepId: string;
  displayedSteps: DisplayedSteps;
  currentStepId: string;
}

/** The user can always go back, even to the first of several form steps in the same circle, but never forward. */
export function getCanDisplayedStepBePressed({
  displayedStepId,
  displayedSteps,
  currentStepId,
}: PressQuestion): boolean {
  const ids = Object.keys(displayedSteps);
  const currentPosition = ids.findIndex((id) => displayedSteps[id]?.formSteps.includes(currentStepId));
  const position = ids.indexOf(displayedStepId);
  const formSteps = displayedSteps[displayedStepId]?.formSteps ?? [];

  if (formSteps.includes(currentStepId)) return formSteps[0] !== currentStepId;
  return position < currentPosition;
}
