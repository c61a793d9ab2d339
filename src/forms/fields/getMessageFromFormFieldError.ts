export type FieldError = string | { message?: string };

export function getMessageFromFormFieldError(error: FieldError | undefined): string | null {
  if (typeof error === 'string') return error;
  return error?.message || null;
}
