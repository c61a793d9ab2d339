import { installFormErrors } from '@/i18n/formErrors';
import type { Resolver } from 'react-hook-form';
import type { Credentials } from './signInWithEmailAndPasswordMutation';

/** The schema library is large and needed only now that the form is sent. */
export const resolveSignInForm: Resolver<Credentials> = async (...form) => {
  const [{ zodResolver }, { signInFormSchema }] = await Promise.all([
    import('@hookform/resolvers/zod'),
    import('./signInFormSchema'),
    installFormErrors(),
  ]);
  return zodResolver(signInFormSchema)(...form);
};
