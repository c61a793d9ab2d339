import { Loading } from '@/components/buttons/Loading';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { Box } from '@/components/primitives/Box';
import { createLaterComponent } from '@/core/loadLaterParts';
import { useCurrentUser } from '@/session/useCurrentUser';
import { Suspense } from 'react';
import type { AuthenticationRoutes } from './authenticationRoutes';
import { SignInScreen } from './signIn/SignInScreen';

const { Navigator, Screen } = createStackNavigator<AuthenticationRoutes>();

/** Screens for users who are not signed in, or whose registration is not finished. */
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

/** A signed-in user sees these screens only to finish the registration: leave out the others. */
function getAuthenticationStackScreens(isSignedIn: boolean) {
  const register = <Screen key="RegisterStack" name="RegisterStack" component={RegisterStack} />;
  if (isSignedIn) return [register];
  return [
    <Screen key="SignIn" name="SignIn" component={SignInScreen} />,
    register,
    <Screen key="ResetPassword" name="ResetPassword" component={ResetPasswordScreen} />,
  ];
}

/** The registration loads while the sign-in screen shows, so that the app starts sooner. */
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
