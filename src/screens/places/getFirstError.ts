interface ErrorWithMessage {
  message: string;
}

/** The message of a record's error, or else of its first member's. */
export function getFirstError(errors: unknown): ErrorWithMessage | undefined {
  if (typeof errors !== 'object' || errors === null) return undefined;
  const { message } = errors as Partial<ErrorWithMessage>;
  return typeof message === 'string' && message !== ''
    ? { message }
    : getFirstError(Object.values(errors)[0]);
}
