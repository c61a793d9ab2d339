import type { RootRoutes } from '../routes';

export interface RootSituation {
  isSignedIn: boolean;
  hasFinishedRegister: boolean;
  hasVerifiedPhone: boolean;
}

/** The root stack has one screen at a time. */
export function getRootStackScreens(situation: RootSituation): [keyof RootRoutes] {
  const { isSignedIn, hasFinishedRegister, hasVerifiedPhone } = situation;
  const canUseApp = isSignedIn && hasFinishedRegister && hasVerifiedPhone;
  return [canUseApp ? 'ConnectedStack' : 'AuthenticationStack'];
}
