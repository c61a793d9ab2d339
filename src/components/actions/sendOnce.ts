import { isRefusal } from '@/api/getErrorFromResponse';

/** What went out and was never answered: the server may have it all the same. */
const unanswered = new Set<string>();

interface Message {
  name: string;
  send: () => Promise<unknown>;
  /** Asks the server whether it has the message, or has heard the same from somebody else. */
  hasArrived: () => Promise<boolean>;
}

/**
 * For what the server takes a single time. Where its answer is lost or says no, it is asked whether it has the message
 * all the same, now and, after a lost connection, before it is told again.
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
    const hasItAllTheSame = await hasArrived().catch(() => false);
    if (hasItAllTheSame || isRefusal(error)) unanswered.delete(name);
    if (hasItAllTheSame) return;
    throw error;
  }
  unanswered.delete(name);
}
