import { RefusedRequestError } from '@/api/getErrorFromResponse';

/** Paths of form fields by the server's names for their values. */
export type ErrorKeys = Readonly<Record<string, string>>;

/** Renames the keys of the server's messages to the paths of form fields. Unknown keys stay. */
export function getApiErrorsKeysToStepKeysTransformer(keys: ErrorKeys) {
  return (refusal: RefusedRequestError): RefusedRequestError => {
    if (!refusal.errors) return refusal;

    const errors: Record<string, string[]> = {};
    for (const [key, messages] of Object.entries(refusal.errors)) {
      const path = keys[key] ?? key;
      // Several keys can belong to one field and have the same message: show it once.
      errors[path] = [...new Set([...(errors[path] ?? []), ...[messages].flat()])];
    }
    return new RefusedRequestError(refusal.message, refusal.status, errors);
  };
}
