import { apiClient } from '@/api/apiClient';
import { type Message, messageSchema } from '@/api/records/message';
import type { RideConversation } from '@/api/records/rideConversation';
import { unwrap } from '@/api/unwrap';
import { sendOnce, settleUnanswered } from '@/api/sendOnce';
import { useServerAction } from '@/components/actions/useServerAction';
import { noteUser } from '@/core/applicationStore';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { createRandomId } from '@/platform/random-id';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryClient } from '@/queries/queryClient';
import { queryRideConversation, USE_RIDE_CONVERSATION_QUERY_KEY } from '@/queries/useRideConversation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useEffect, useEffectEvent } from 'react';
import { useConversationContext } from '../ConversationContext';
import { findArrived, joinTexts, type Outbox, type Unsent, useOutbox } from '../outbox';

interface ConversationIds {
  rideId: number;
  conversationId: number;
}

/** Returns a function that shows a message in the conversation at once and sends it in the background. */
export function useSendMessage(ids: ConversationIds): (text: string) => void {
  const { t } = useTranslation();
  const { currentUser } = useCurrentUser();
  const author = { id: currentUser?.id ?? null, avatar_key: currentUser?.avatar_key ?? null };
  const outbox = useOutbox(ids.conversationId);
  const delivery = useServerAction({ action: () => deliverMessages({ ids, outbox, t }) });

  // The text of a message whose answer was lost is back in the field. Remove the text once the loaded conversation
  // shows that the message has arrived.
  const { conversation } = useConversationContext();
  const dropArrivedDraft = useEffectEvent(() => {
    const { draft } = outbox.read();
    let rest = draft;
    const hasArrived = (sentAfter: Unsent['sentAfter']) => {
      ({ rest } = findArrived(conversation?.messages, { author, message: draft }, sentAfter));
      return rest !== draft;
    };
    if (settleUnanswered(getName(ids, author), hasArrived)) outbox.write({ draft: rest });
  });
  useEffect(() => dropArrivedDraft(), [conversation?.messages]);

  return (text) => {
    const { messages } = outbox.read();
    const message = createMessage(text, author);
    outbox.write({ draft: '', messages: [...messages, message] });
    // A delivery that is already running sends this message too. Render the message before starting a request, which
    // blocks the JS thread for a moment.
    if (messages.length === 0) setTimeout(() => void delivery.run());
  };
}

const getName = ({ conversationId }: ConversationIds, { id }: Message['author']) =>
  `message of ${id} in ${conversationId}`;

function createMessage(text: string, author: Message['author']): Message {
  const now = new Date().toISOString();
  return {
    id: createRandomId(),
    message: text,
    is_system: false,
    author,
    receipts: [],
    created_at: now,
    updated_at: now,
  };
}

interface Delivery extends WithTranslation {
  ids: ConversationIds;
  outbox: Outbox;
}

/** Sends the messages of the outbox one by one, also those that are added while it runs, until the user signs out. */
async function deliverMessages({ ids, outbox, t }: Delivery): Promise<void> {
  const hasLeft = noteUser();
  try {
    for (let [message] = outbox.read().messages; message && !hasLeft(); [message] = outbox.read().messages) {
      const copy = await deliver({ ids, outbox, t, message });
      if (copy) await QUERIES_MANIPULATORS.conversations.handleNewMessage({ ...ids, message: copy });
      const others = outbox.read().messages.slice(1);
      // Remember the server's copy: the next message may have the same text.
      outbox.write({ messages: others, ...(copy && { sentAfter: copy.id }) });
    }
  } finally {
    // Put unsent messages back into the text field.
    outbox.write({ messages: [], draft: joinTexts(outbox.read()) });
    QUERIES_INVALIDATORS.conversations.invalidateConversation(ids);
  }
}

/** Resolves with the server's copy of the message, or with undefined if the message arrived but cannot be read back. */
async function deliver({
  ids,
  outbox,
  t,
  message,
}: Delivery & { message: Message }): Promise<Message | undefined> {
  let text = message.message;
  const findOnServer = async (sentAfter: Unsent['sentAfter']) => {
    const { messages } = await queryRideConversation({ ...ids, t });
    const { rest, copy } = findArrived(messages, message, sentAfter);
    if (!rest) return copy;
    text = rest;
    return undefined;
  };
  const findLatestId = async () => {
    const loaded = queryClient.getQueryData<RideConversation>([USE_RIDE_CONVERSATION_QUERY_KEY, ids]);
    // Fetch a conversation that has not loaded yet: it may already contain a message with the same text.
    const { messages } = loaded ?? (await queryRideConversation({ ...ids, t }));
    const sentAfter = messages?.at(-1)?.id ?? null;
    outbox.write({ sentAfter });
    return sentAfter;
  };

  return sendOnce({
    name: getName(ids, message.author),
    noteBefore: findLatestId,
    send: async () => {
      const answer = await sendMessageMutation({ ...ids, message: text, t });
      const copy = messageSchema.safeParse(answer);
      // Look the message up if the server's answer does not contain it.
      return copy.success ? copy.data : findOnServer(outbox.read().sentAfter).catch(() => undefined);
    },
    findResult: (sentAfter) => {
      // Restore `sentAfter`, which a restart of the app since the first try has cleared.
      outbox.write({ sentAfter });
      return findOnServer(sentAfter);
    },
  });
}

export async function sendMessageMutation({
  t,
  ...message
}: ConversationIds & { message: string } & WithTranslation): Promise<Message> {
  return unwrap(await apiClient.endpoints.rides.sendMessage(message), t);
}
