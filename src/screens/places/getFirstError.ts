interface ErrorWithMessage {
  message: string;
}

/** Returns the error of a record, or else the first error of its members. */
export function getFirstError(errors: unknown): ErrorWithMessage | undefined {
  if (typeof errors !== 'object' || errors === null) return undefined;
  const { message } = errors as Partial<ErrorWithMessage>;
  return typeof message === 'string' && message !== ''
    ? { message }
    : getFirstError(Object.values(errors)[0]);
}
