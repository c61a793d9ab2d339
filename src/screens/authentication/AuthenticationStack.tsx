import { useCurrentUser } from '@/session/useCurrentUser';
import { createStackNavigator } from '@/platform/stack';
import type { AuthenticationRoutes } from './authenticationRoutes';
import { RegisterStack, ResetPasswordScreen } from './laterScreens';
import { SignInScreen } from './signIn/SignInScreen';

const { Navigator, Screen } = createStackNavigator<AuthenticationRoutes>();

/** The way in: signing in, registering, and a new password. */
export function AuthenticationStack() {
  const { currentUser, isSignedIn } = useCurrentUser();
  const mustFinishRegistration =
    currentUser !== null && !(currentUser.sign_up_finished && currentUser.phone_verified);

  return (
    <Navigator initialRouteName={isSignedIn || mustFinishRegistration ? 'RegisterStack' : 'SignIn'}>
      {getAuthenticationStackScreens(isSignedIn)}
    </Navigator>
  );
}

/** Who is signed in and still here has only the registration left to finish. */
export function getAuthenticationStackScreens(isSignedIn: boolean) {
  const register = <Screen key="RegisterStack" name="RegisterStack" component={RegisterStack} />;
  if (isSignedIn) return [register];
  return [
    <Screen key="SignIn" name="SignIn" component={SignInScreen} />,
    register,
    <Screen key="ResetPassword" name="ResetPassword" component={ResetPasswordScreen} />,
  ];
}
