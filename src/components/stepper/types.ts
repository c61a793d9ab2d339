import type { SvgComponent } from '../primitives/SvgIcon';

/** One circle of the stepper. */
export interface DisplayedStep {
  label: string;
  icon: SvgComponent;
  /** The form steps that the circle stands for. A press on the circle leads to the first of them. */
  formSteps: string[];
}

/** The circles by their identifiers, in the order in which they are shown. */
export type DisplayedSteps = Record<string, DisplayedStep>;
