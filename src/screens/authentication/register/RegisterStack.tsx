import type { User } from '@/api/records/user';
import { OverlayHosts } from '@/components/sheets/SheetHost';
import { log } from '@/core/log';
import { createWizardStack } from '@/forms/wizard/createWizardStack';
import { useCurrentUser, useIsSignedIn } from '@/session/useCurrentUser';
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { RegisterStackContext } from './RegisterStackContext';
import { RegisterSteps } from './registerSteps';
import { RegisterStepScreen } from './RegisterStepScreen';
import { useRegisterStepsValues } from './useRegisterStepsValues';

const RegisterWizardStack = createWizardStack('RegisterStep', RegisterStepScreen);

/** The registration wizard: creates an account or completes an unfinished one, and verifies the phone number. */
export function RegisterStack() {
  const { currentUser } = useCurrentUser();
  const { key, stepsValues, setStepsValues } = useRegisterStepsValues(currentUser);
  useReturnToSignIn();
  useEffect(() => {
    if (key > 0) log('RegisterStack', 'Current user changed, resetting steps values...');
  }, [key]);

  return (
    <OverlayHosts>
      <RegisterStackContext
        value={{
          stepsValues,
          setStepsValues,
          isLoggedIn: currentUser !== null,
          fromOAuth: Boolean(currentUser?.provider) && currentUser?.provider !== 'email',
          oAuthProvider: currentUser?.provider,
        }}
      >
        <RegisterWizardStack key={key} initialParams={{ step: getInitialStep(currentUser) }} />
      </RegisterStackContext>
    </OverlayHosts>
  );
}

export function getInitialStep(
  user: Pick<User, 'sign_up_finished' | 'phone_verified'> | null,
): RegisterSteps {
  return user?.sign_up_finished && !user.phone_verified ? RegisterSteps.Contact : RegisterSteps.Email;
}

/** Signing out during the registration leads back to the sign-in screen. */
function useReturnToSignIn(): void {
  const navigation = useNavigation();
  const isSignedIn = useIsSignedIn();
  const wasSignedIn = useRef(isSignedIn);

  useEffect(() => {
    if (wasSignedIn.current && !isSignedIn) navigation.dispatch(StackActions.replace('SignIn'));
    wasSignedIn.current = isSignedIn;
  }, [isSignedIn, navigation]);
}
