import { getErrorFromResponse, type RefusedRequestError } from '@/api/getErrorFromResponse';
import type { ApiFailure } from '@/api/transport/types';
import { FORM_TRANSFORMS } from '@/forms/serverErrors/formTransforms';
import type { Translate } from '@/i18n/types';

const { transformEditUserApiErrorsToInformationsStepKeys } = FORM_TRANSFORMS.register.apiErrors;

/** What to throw when the server refuses a user: its errors are for the fields of the step "informations". */
export function getUserError(response: ApiFailure, t: Translate): RefusedRequestError {
  return transformEditUserApiErrorsToInformationsStepKeys(getErrorFromResponse(response, t));
}
