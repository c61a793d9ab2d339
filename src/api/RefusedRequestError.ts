import type { FieldErrors } from './transport/types';

/** The server has answered, but not with what was asked for. */
export class RefusedRequestError extends Error {
  constructor(
    message: string,
    readonly status: number,
    /** What is wrong with single fields, by the names that the server gives them. */
    readonly errors?: FieldErrors,
  ) {
    super(message);
  }
}

/** Whether the server has said no. One in trouble may have done what it was told before it broke. */
export function isRefusal(error: unknown): boolean {
  return error instanceof RefusedRequestError && error.status < 500;
}
