import { RefusedRequestError } from '@/api/getErrorFromResponse';

/** Paths of form fields by the names that the server gives to their values. */
export type ErrorKeys = Readonly<Record<string, string>>;

/** Hands the server's messages to the fields of a form; a key that has none keeps its name. */
export function getApiErrorsKeysToStepKeysTransformer(keys: ErrorKeys) {
  return (refusal: RefusedRequestError): RefusedRequestError => {
    if (!refusal.errors) return refusal;

    const errors: Record<string, string[]> = {};
    for (const [key, messages] of Object.entries(refusal.errors)) {
      const path = keys[key] ?? key;
      // One field can stand for several values, and each of them can be refused for the same reason.
      errors[path] = [...new Set([...(errors[path] ?? []), ...[messages].flat()])];
    }
    return new RefusedRequestError(refusal.message, refusal.status, errors);
  };
}
