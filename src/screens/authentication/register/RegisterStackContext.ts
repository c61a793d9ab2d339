import type { User } from '@/api/records/user';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import { createContext } from 'react';
import type { RegisterStepsValues } from './registerSteps';

interface RegisterStackContextValue {
  stepsValues: RegisterStepsValues;
  /**
   * Changes the saved values by a function of the newest ones, because several steps can be saved before the next
   * render.
   */
  setStepsValues: (change: (newest: RegisterStepsValues) => RegisterStepsValues) => void;
  /** Whether the account has been created. */
  isLoggedIn: boolean;
  /** Whether the user has signed in with another service. */
  fromOAuth: boolean;
  oAuthProvider?: User['provider'];
}

/** Steps render only inside `RegisterStack`, which provides the value: the default is never read. */
export const RegisterStackContext = handOnToSheets(createContext({} as RegisterStackContextValue));
