import type { RootRoutes } from '../routes';

export interface RootSituation {
  isSignedIn: boolean;
  hasFinishedRegister: boolean;
  hasVerifiedPhone: boolean;
}

/** The screens of the root stack: always exactly one, first match wins. */
export function getRootStackScreens(situation: RootSituation): [keyof RootRoutes] {
  const { isSignedIn, hasFinishedRegister, hasVerifiedPhone } = situation;
  if (isSignedIn && hasFinishedRegister && hasVerifiedPhone) return ['ConnectedStack'];
  return ['AuthenticationStack'];
}
