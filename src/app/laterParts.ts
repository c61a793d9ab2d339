/**
 * Everything that the first screen can do without. The browser loads it as one file, ahead of need; code that two
 * such files share would end up in the first one, so there is only this one.
 */
import '@/i18n/signedInTexts';
import { FORM_ERRORS } from '@/i18n/formErrors';
import { whenIdle } from '@/platform/idle';
import * as criteria from '@/queries/ridesSearch/criteria/criteria';
import * as bottomSheet from '@gorhom/bottom-sheet';
import * as bottomTabs from '@react-navigation/bottom-tabs';
import * as flashList from '@shopify/flash-list';
import * as gestures from 'react-native-gesture-handler';
import * as reanimated from 'react-native-reanimated';
import { config } from 'zod';
import { askForFirstTab } from './askForFirstTab';

config(FORM_ERRORS);
void askForFirstTab();

export { zodResolver } from '@hookform/resolvers/zod';
export { RegisterStack } from '@/screens/authentication/register/RegisterStack';
export { ResetPasswordScreen } from '@/screens/authentication/ResetPasswordScreen';
export { signInFormSchema } from '@/screens/authentication/signIn/signInFormSchema';
export { ConnectedStack } from './connected/ConnectedStack';
export { SessionWatchers } from './root/SessionWatchers';

/**
 * A module runs when it is first named. The largest behind the sign-in do so here, one at a time while people type:
 * otherwise all of them would after the press on "Connexion".
 */
const LARGE_MODULES = [
  () => reanimated,
  () => gestures,
  () => bottomSheet,
  () => bottomTabs,
  () => flashList,
  () => criteria,
];

function runWhenIdle([runNext, ...others]: (() => unknown)[]) {
  if (!runNext) return;
  whenIdle(() => {
    runNext();
    runWhenIdle(others);
  });
}
runWhenIdle(LARGE_MODULES);
