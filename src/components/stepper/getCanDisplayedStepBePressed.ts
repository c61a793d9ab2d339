import type { DisplayedSteps } from './types';

interface PressQuestion {
  displayedStepId: string;
  displayedSteps: DisplayedSteps;
  currentStepId: string;
}

/** Back is always allowed, within a circle of several steps too; forward never. */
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
