import DoneIcon from '@assets/icons/check.svg';
import type { Drawing } from '../primitives/SvgIcon';
import type { ColorRole } from '../theme/colors';

interface StepState {
  isPast: boolean;
  isCurrent: boolean;
}

export function getIcon({ isPast, currentStepIcon }: { isPast: boolean; currentStepIcon: Drawing }): Drawing {
  return isPast ? DoneIcon : currentStepIcon;
}

export function getProgressionStepperColors({ isPast, isCurrent }: StepState): {
  background: ColorRole;
  contrast: ColorRole;
} {
  if (isPast) return { background: 'secondary', contrast: 'primary' };
  const state = isCurrent ? 'Current' : 'Future';
  return {
    background: `progressionStepper${state}ItemBackgroundColor`,
    contrast: `progressionStepper${state}ItemContrastColor`,
  };
}
