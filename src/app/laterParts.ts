/**
 * All code that the first screen does not need. Browsers load it in advance, as one file: with several files, the
 * bundler would move the code that they share into the first screen's file.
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
 * With `inlineRequires`, a module runs when its name is first used. Use the largest ones here, one at a time while the
 * user types. Otherwise all of them would run after the press on "Connexion".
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
