import type { User } from '@/api/records/user';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import { createContext } from 'react';
import type { RegisterStepsValues } from './registerSteps';

interface RegisterStackContextValue {
  stepsValues: RegisterStepsValues;
  /** Several steps can be saved at once: each starts from the newest values. */
  setStepsValues: (change: (newest: RegisterStepsValues) => RegisterStepsValues) => void;
  /** Whether the account exists. */
  isLoggedIn: boolean;
  /** Whether it came from another service. */
  fromOAuth: boolean;
  oAuthProvider?: User['provider'];
}

/** Every step is drawn inside the registration's stack. */
export const RegisterStackContext = handOnToSheets(createContext({} as RegisterStackContextValue));
