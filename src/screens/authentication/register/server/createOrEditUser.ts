import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse, RefusedRequestError, ShownError } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { transformHeadersToSecrets } from '@/api/secrets';
import { unwrap } from '@/api/unwrap';
import { FORM_TRANSFORMS } from '@/forms/serverErrors/formTransforms';
import type { Translate } from '@/i18n/types';
import { handleSecretsSet } from '@/session/sessionHeaders';
import {
  type Credentials,
  InvalidCredentialsError,
  signInWithEmailAndPasswordMutation,
} from '../../signIn/signInWithEmailAndPasswordMutation';
import { hasOtherRole } from '../roles/getRolesOfSteps';
import {
  type AccountStepsValues,
  transformRegisterStepValuesToEditedUser,
  transformRegisterStepValuesToRegisteredUser,
} from './userPayloads';

const { authentication, profile } = apiClient.endpoints;

/** Creates an account, or completes that of the signed-in user. */
export async function createOrEditUser(
  stepsValues: AccountStepsValues,
  t: Translate,
  { currentUser }: { currentUser: User | null },
): Promise<User> {
  if (!currentUser) return createUser(stepsValues, t);
  const user = await editUser(stepsValues, t, currentUser.role);
  await applySignupFinishedToEditedUser(t);
  return { ...user, sign_up_finished: true };
}

async function createUser(stepsValues: AccountStepsValues, t: Translate): Promise<User> {
  const response = await authentication.register(transformRegisterStepValuesToRegisteredUser(stepsValues));
  if (response.ok) {
    handleSecretsSet(transformHeadersToSecrets(response.headers));
    return response.data.data;
  }

  const error = transformEditUserApiErrorsToInformationsStepKeys(getErrorFromResponse(response, t));
  const credentials = { email: stepsValues.email.email, password: stepsValues.informations.password };
  const currentUser = await openOwnAccount(credentials, t, error);
  if (hasOtherRole(currentUser, stepsValues))
    throw new ShownError(t('register.keepsRole', { ns: 'authentication' }));
  return createOrEditUser(stepsValues, t, { currentUser });
}

/**
 * Call this when the server refuses an e-mail address because it is taken. If an earlier try has created the account
 * and only its answer was lost, the typed password signs the user in.
 */
export async function openOwnAccount(
  credentials: Credentials,
  t: Translate,
  refusal: unknown,
): Promise<User> {
  const isTaken = refusal instanceof RefusedRequestError && refusal.errors?.email;
  if (!isTaken || !credentials.password) throw refusal;
  try {
    return await signInWithEmailAndPasswordMutation(credentials, t);
  } catch (failure) {
    throw failure instanceof InvalidCredentialsError ? refusal : failure;
  }
}

async function editUser(
  stepsValues: AccountStepsValues,
  t: Translate,
  currentRole: User['role'],
): Promise<User> {
  const response = await profile.editUser(transformRegisterStepValuesToEditedUser(stepsValues, currentRole));
  return unwrap(response, t, transformEditUserApiErrorsToInformationsStepKeys).data;
}

async function applySignupFinishedToEditedUser(t: Translate): Promise<true> {
  unwrap(await profile.editUser({ sign_up_finished: true }), t);
  return true;
}

/** Maps the server's field names to those of the step "informations". */
const { transformEditUserApiErrorsToInformationsStepKeys } = FORM_TRANSFORMS.register.apiErrors;
