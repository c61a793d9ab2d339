import { Loading } from '@/components/buttons/Loading';
import { Box } from '@/components/primitives/Box';
import { createLaterComponent } from '@/core/loadLaterParts';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { useCurrentUser } from '@/session/useCurrentUser';
import { Suspense } from 'react';
import type { AuthenticationRoutes } from './authenticationRoutes';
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

/** The sign-in screen can do without these; a browser loads them while it shows. */
const RegisterStack = createLaterScreen('RegisterStack');
const ResetPasswordScreen = createLaterScreen('ResetPasswordScreen');

function createLaterScreen(name: 'RegisterStack' | 'ResetPasswordScreen') {
  const LoadedScreen = createLaterComponent(name);

  return function LaterScreen() {
    return (
      <Suspense fallback={<LoadingScreen />}>
        <LoadedScreen />
      </Suspense>
    );
  };
}

function LoadingScreen() {
  return (
    <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="background">
      <Loading />
    </Box>
  );
}
