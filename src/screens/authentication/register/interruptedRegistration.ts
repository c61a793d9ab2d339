import type { RegisterSteps, RegisterStepsValues } from './registerSteps';

interface InterruptedRegistration {
  /** Nobody's for a visitor. */
  userId: number | undefined;
  /** The one that was open. */
  step: RegisterSteps;
  stepsValues: RegisterStepsValues;
}

let interrupted: InterruptedRegistration | null = null;

/**
 * Remembers a registration while another root screen, such as the one for a lost network, is in its place. Never
 * stored: it may hold a password.
 */
export function keepInterruptedRegistration(registration: InterruptedRegistration | null): void {
  interrupted = registration;
}

export function getInterruptedRegistration(userId: number | undefined): InterruptedRegistration | null {
  return interrupted?.userId === userId ? interrupted : null;
}
