import { ErrorMonitoring } from '@/core/errorMonitoring';
import { NoAnswerError } from '@/platform/endInTime';
import { ShownError } from './getErrorFromResponse';

/** Reports an error that is a fault of the app: neither meant for the user nor caused by the network. */
export function reportFault(error: unknown): void {
  if (!(error instanceof ShownError || error instanceof NoAnswerError)) ErrorMonitoring.exception(error);
}
