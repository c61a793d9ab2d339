import type { Message } from '@/api/records/message';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

/** What the user has written in a conversation and the server does not have. It outlives the screen. */
export interface Unsent {
  draft: string;
  /** Those that are on their way, oldest first. One travels at a time, so that they arrive in order. */
  messages: readonly Message[];
  /** The last message that the conversation had when the first of them left. */
  sentAfter?: Message['id'];
}

const NOTHING: Unsent = { draft: '', messages: [] };

const outbox = createStore<Record<string, Unsent>>(() => ({}));

export interface Outbox {
  read: () => Unsent;
  write: (change: Partial<Unsent>) => void;
}

/** Two people may use one device, one after the other, and write in the same conversation. */
function useOutboxKey(conversationId: number | undefined): string {
  return `${useCurrentUserId()}-${conversationId}`;
}

export function useOutbox(conversationId: number): Outbox {
  const key = useOutboxKey(conversationId);
  const read = () => outbox.getState()[key] ?? NOTHING;
  return { read, write: (change) => outbox.setState({ [key]: { ...read(), ...change } }) };
}

export function useUnsent<Picked>(
  conversationId: number | undefined,
  pick: (unsent: Unsent) => Picked,
): Picked {
  const key = useOutboxKey(conversationId);
  return useStore(outbox, (state) => pick(state[key] ?? NOTHING));
}

/** The server may have a message, and tell of it, before it answers. */
export function findCopy(
  messages: readonly Message[] = [],
  { messages: [sent], sentAfter }: Pick<Unsent, 'messages' | 'sentAfter'>,
): Message | undefined {
  if (!sent) return undefined;
  const newMessages = messages.slice(messages.findIndex(({ id }) => id === sentAfter) + 1);
  return newMessages.find(({ author, message }) => author.id === sent.author.id && message === sent.message);
}
