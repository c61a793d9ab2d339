/**
 * Everything that the first screen can do without. The browser loads it as one file, ahead of need; code that two
 * such files share would end up in the first one, so there is only this one.
 */
import '@/i18n/signedInTexts';
import { FORM_ERRORS } from '@/i18n/formErrors';
import { config } from 'zod';

config(FORM_ERRORS);

export { zodResolver } from '@hookform/resolvers/zod';
export { RegisterStack } from '@/screens/authentication/register/RegisterStack';
export { ResetPasswordScreen } from '@/screens/authentication/ResetPasswordScreen';
export { signInFormSchema } from '@/screens/authentication/signIn/signInFormSchema';
export { ConnectedStack } from './connected/ConnectedStack';
export { SessionWatchers } from './root/SessionWatchers';
