import type { Message } from '@/api/records/message';
import type { User } from '@/api/records/user';
import { readJson } from '@/core/readJson';
import { storage } from '@/core/storage';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

/** What the user has written in a conversation and the server does not have yet. Its text survives an app restart. */
export interface Unsent {
  draft: string;
  /** Messages that are being sent, oldest first. They are sent one by one, so that they arrive in order. */
  messages: readonly Message[];
  /** Id of the last message that the conversation had before the first of `messages` was sent. */
  sentAfter?: Message['id'] | null;
}

const NOTHING: Unsent = { draft: '', messages: [] };

/** The text of the field after a failure: the messages that could not be sent, then what was typed since. */
export function joinTexts({ messages, draft }: Unsent): string {
  return [...messages.map(({ message }) => message), ...(draft ? [draft] : [])].join('\n');
}

const STORAGE_KEY = 'unsent-texts';

const outbox = createStore<Record<string, Unsent>>(() => {
  const texts = readJson<[key: string, draft: string][]>(STORAGE_KEY, []);
  return Object.fromEntries(texts.map(([key, draft]) => [key, { draft, messages: [] }]));
});
outbox.subscribe((state) => {
  const texts = Object.entries(state).map(([key, unsent]) => [key, joinTexts(unsent)]);
  storage.set(STORAGE_KEY, JSON.stringify(texts.filter(([, text]) => text)));
});

/** Deletes the unsent messages of a user whose account is removed. */
export function forgetUnsent(userId: User['id']): void {
  const others = Object.entries(outbox.getState()).filter(([key]) => !key.startsWith(`${userId}-`));
  outbox.setState(Object.fromEntries(others), true);
}

export interface Outbox {
  read: () => Unsent;
  write: (change: Partial<Unsent>) => void;
}

/** The key has the user's id: both parties of a conversation may sign in on the same device, one after the other. */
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

/**
 * Finds what the server already has of a text. A message may show in the conversation before its answer arrives, and
 * several messages that came back into the field as one text may have arrived one by one.
 */
export function findArrived(
  messages: readonly Message[] | null | undefined,
  { author, message }: Pick<Message, 'author' | 'message'>,
  sentAfter: Unsent['sentAfter'],
): { rest: string; copy?: Message } {
  const allMessages = messages ?? [];
  const newMessages = allMessages.slice(allMessages.findIndex(({ id }) => id === sentAfter) + 1);
  let rest = message;
  let copy: Message | undefined;
  for (const arrived of newMessages) {
    if (arrived.author.id !== author.id || !`${rest}\n`.startsWith(`${arrived.message}\n`)) continue;
    rest = rest.slice(arrived.message.length + 1);
    copy = arrived;
  }
  return { rest, copy };
}
