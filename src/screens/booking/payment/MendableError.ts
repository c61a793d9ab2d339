import { ShownError } from '@/api/getErrorFromResponse';

/** An error that the user can correct. Its message is shown; those of other payment errors are not. */
export class MendableError extends ShownError {}
