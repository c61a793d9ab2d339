/** The server has answered, but not with what was asked for. */
export class RefusedRequestError extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
  }
}
