import type { Message } from '@/api/records/message';
import type { User } from '@/api/records/user';
import { readJson } from '@/core/readJson';
import { storage } from '@/core/storage';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

/** What the user has written in a conversation and the server does not have yet. Its texts survive an app restart. */
export interface Unsent {
  /** The text in the field. */
  draft: string;
  /** Messages that are being sent, oldest first. They are sent one by one, so that they arrive in order. */
  messages: readonly Message[];
  /** The latest request, until its answer. The server may have its text although the answer was lost. */
  request: {
    text: string;
    authorId: Message['author']['id'];
    /** Id of the last message that the conversation had before the request. */
    sentAfter: Message['id'] | null;
  } | null;
}

const NOTHING: Unsent = { draft: '', messages: [], request: null };

/**
 * Looks for the text of the latest request in the conversation. Returns the message with this text, and what is left to
 * send without it. After a lost answer, the text is at the beginning of the oldest unsent message.
 */
export function findArrived(
  { request, draft, messages: [oldest, ...others] }: Unsent,
  conversation: readonly Message[] | null | undefined,
): { copy: Message; left: Unsent } | undefined {
  if (!request || !conversation) return undefined;
  const { text, authorId, sentAfter } = request;
  const lastEarlier = conversation.findIndex(({ id }) => id === sentAfter);
  // An earlier message may have the same text. Without knowing which ones are new, rather send a message twice than lose it.
  if (sentAfter !== null && lastEarlier === -1) return undefined;
  const copy = conversation
    .slice(lastEarlier + 1)
    .find(({ author, message }) => author.id === authorId && message.trim() === text.trim());
  if (!copy) return undefined;

  const removeCopy = (unsent: string) =>
    `${unsent}\n`.startsWith(`${text}\n`) ? unsent.slice(text.length + 1) : unsent;
  const left = { draft, messages: others, request: null };
  if (!oldest) return { copy, left: { ...left, draft: removeCopy(draft) } };
  const message = removeCopy(oldest.message);
  return { copy, left: message ? { ...left, messages: [{ ...oldest, message }, ...others] } : left };
}

/** The text of the field after a failure: the messages that could not be sent, then what was typed since. */
export function joinTexts({ messages, draft }: Unsent): string {
  return [...messages.map(({ message }) => message), ...(draft ? [draft] : [])].join('\n');
}

const STORAGE_KEY = 'unsent-texts';

const outbox = createStore<Record<string, Unsent>>(() => {
  const texts = readJson<[key: string, draft: string, request: Unsent['request']][]>(STORAGE_KEY, []);
  return Object.fromEntries(texts.map(([key, draft, request]) => [key, { draft, messages: [], request }]));
});
outbox.subscribe((state) => {
  const texts = Object.entries(state).map(([key, unsent]) => [key, joinTexts(unsent), unsent.request]);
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
