import { RefusedRequestError } from '@/api/RefusedRequestError';

/** What went out and was never answered: the server may have it all the same. */
const unanswered = new Set<string>();

interface Message {
  name: string;
  send: () => Promise<unknown>;
  /** Asks the server whether it has the message, or has heard the same from somebody else. */
  hasArrived: () => Promise<boolean>;
}

/**
 * For what the server takes a single time. After a lost connection it is asked before it is told again; a refusal counts
 * as done when somebody was faster.
 */
export async function sendOnce({ name, send, hasArrived }: Message): Promise<void> {
  if (unanswered.has(name) && (await hasArrived())) {
    unanswered.delete(name);
    return;
  }

  unanswered.add(name);
  try {
    await send();
  } catch (error) {
    if (!isRefusal(error)) throw error;
    if (!(await hasArrived().catch(() => false))) {
      unanswered.delete(name);
      throw error;
    }
  }
  unanswered.delete(name);
}

/** A server in trouble may have done what it was told before it broke. */
function isRefusal(error: unknown): boolean {
  return error instanceof RefusedRequestError && error.status < 500;
}
