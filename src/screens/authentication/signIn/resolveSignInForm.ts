import { loadLaterParts } from '@/core/laterParts';
import type { Resolver } from 'react-hook-form';
import type { Credentials } from './signInWithEmailAndPasswordMutation';

/** The schema library is large and needed only now that the form is sent. */
export const resolveSignInForm: Resolver<Credentials> = async (values, ...form) => {
  const parts = await loadLaterParts().catch(() => null);
  // Without the library the server judges; when it is out of reach too, the form says so.
  if (!parts) return { values, errors: {} };
  return parts.zodResolver(parts.signInFormSchema)(values, ...form);
};
