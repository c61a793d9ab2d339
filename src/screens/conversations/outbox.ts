import type { Message } from '@/api/records/message';
import type { User } from '@/api/records/user';
import { readJson } from '@/core/readJson';
import { storage } from '@/core/storage';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

/** What the user has written in a conversation and the server does not have. It outlives the screen, its text the app. */
export interface Unsent {
  draft: string;
  /** Those that are on their way, oldest first. One travels at a time, so that they arrive in order. */
  messages: readonly Message[];
  /** The last message that the conversation had when the first of them left for the first time. */
  sentAfter?: Message['id'] | null;
}

const NOTHING: Unsent = { draft: '', messages: [] };

/** As it stands in the field when it could not be sent: before what is being written there. */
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

/** For a user who will not come back. */
export function forgetUnsent(userId: User['id']): void {
  const others = Object.entries(outbox.getState()).filter(([key]) => !key.startsWith(`${userId}-`));
  outbox.setState(Object.fromEntries(others), true);
}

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

/**
 * Whatever the server has of a text already: it may tell of a message before it answers, and what came back into the field
 * together may have arrived line by line.
 */
export function findArrived(
  messages: readonly Message[] = [],
  { author, message }: Pick<Message, 'author' | 'message'>,
  sentAfter: Unsent['sentAfter'],
): { rest: string; copy?: Message } {
  const newMessages = messages.slice(messages.findIndex(({ id }) => id === sentAfter) + 1);
  let rest = message;
  let copy: Message | undefined;
  for (const arrived of newMessages) {
    if (arrived.author.id !== author.id || !`${rest}\n`.startsWith(`${arrived.message}\n`)) continue;
    rest = rest.slice(arrived.message.length + 1);
    copy = arrived;
  }
  return { rest, copy };
}
