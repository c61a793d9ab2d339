import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { ApiFailure } from '@/api/transport/types';
import { doesApiDataContainsFieldsErrors, type FieldErrorsBody } from '@/forms/serverErrors/fieldErrors';
import { FORM_TRANSFORMS } from '@/forms/serverErrors/formTransforms';
import type { Translate } from '@/i18n/types';

const { transformEditUserApiErrorsToInformationsStepKeys } = FORM_TRANSFORMS.register.apiErrors;

/** What to throw when the server refuses a user: errors for the fields of the step "informations", or one text. */
export function getUserError(response: ApiFailure, t: Translate): FieldErrorsBody | Error {
  return doesApiDataContainsFieldsErrors(response.data)
    ? transformEditUserApiErrorsToInformationsStepKeys(response.data)
    : getErrorFromResponse(response, t);
}
