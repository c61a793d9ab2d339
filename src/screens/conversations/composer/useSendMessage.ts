import { apiClient } from '@/api/apiClient';
import { isRefusal } from '@/api/getErrorFromResponse';
import { type Message, messageSchema } from '@/api/records/message';
import type { RideConversation } from '@/api/records/rideConversation';
import { unwrap } from '@/api/unwrap';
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
import { findArrived, joinTexts, type Outbox, useOutbox } from '../outbox';

interface ConversationIds {
  rideId: number;
  conversationId: number;
}

/** Returns a function that shows a message in the conversation at once and sends it in the background. */
export function useSendMessage(ids: ConversationIds): (text: string) => void {
  const { t } = useTranslation();
  const { currentUser } = useCurrentUser();
  const outbox = useOutbox(ids.conversationId);
  const delivery = useServerAction({ action: () => deliverMessages({ ids, outbox, t }) });

  // The text of a message whose answer was lost is back in the field. Remove the text once the loaded conversation
  // shows that the message has arrived.
  const { conversation } = useConversationContext();
  const removeArrivedDraft = useEffectEvent(() => {
    const arrived = findArrived(outbox.read(), conversation?.messages);
    if (arrived && outbox.read().messages.length === 0) outbox.write(arrived.left);
  });
  useEffect(() => removeArrivedDraft(), [conversation?.messages]);

  return (text) => {
    const { messages } = outbox.read();
    const author = { id: currentUser?.id ?? null, avatar_key: currentUser?.avatar_key ?? null };
    outbox.write({ draft: '', messages: [...messages, createMessage(text, author)] });
    // A delivery that is already running sends this message too. Render the message before starting a request, which
    // blocks the JS thread for a moment.
    if (messages.length === 0) setTimeout(() => void delivery.run());
  };
}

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
async function deliverMessages(delivery: Delivery): Promise<void> {
  const { ids, outbox } = delivery;
  const hasLeft = noteUser();
  try {
    // The first message may repeat a text whose answer was lost.
    if (outbox.read().request) await lookForRequest(delivery);
    for (let [message] = outbox.read().messages; message && !hasLeft(); [message] = outbox.read().messages)
      await deliver(message, delivery);
  } finally {
    // Put unsent messages back into the text field.
    outbox.write({ messages: [], draft: joinTexts(outbox.read()) });
    void QUERIES_INVALIDATORS.conversations.invalidateConversation(ids);
  }
}

/** Sends the oldest message of the outbox and removes it from there. Throws if the message has not arrived. */
async function deliver(message: Message, delivery: Delivery): Promise<void> {
  const { ids, outbox, t } = delivery;
  const { request: earlierRequest } = outbox.read();
  const loaded = queryClient.getQueryData<RideConversation>([USE_RIDE_CONVERSATION_QUERY_KEY, ids]);
  // Fetch a conversation that has not loaded yet: it may already contain a message with the same text.
  const { messages: earlier } = loaded ?? (await queryRideConversation({ ...ids, t }));
  const sentAfter = earlier?.at(-1)?.id ?? null;
  outbox.write({ request: { text: message.message, authorId: message.author.id, sentAfter } });

  try {
    const answer = await sendMessageMutation({ ...ids, message: message.message, t });
    const copy = messageSchema.safeParse(answer);
    if (copy.success) await showMessage({ ...ids, message: copy.data });
    else await QUERIES_INVALIDATORS.conversations.invalidateConversation(ids);
    outbox.write({ messages: outbox.read().messages.slice(1), request: null });
  } catch (error) {
    if (isRefusal(error)) outbox.write({ request: earlierRequest });
    // The answer was lost: the message may have arrived all the same.
    else if (await lookForRequest(delivery).catch(() => false)) return;
    throw error;
  }
}

const showMessage = QUERIES_MANIPULATORS.conversations.handleNewMessage;

/** Whether the server has the text of the latest request, which is then removed from the outbox. */
async function lookForRequest({ ids, outbox, t }: Delivery): Promise<boolean> {
  const { messages } = await queryRideConversation({ ...ids, t });
  const arrived = findArrived(outbox.read(), messages);
  if (!arrived) return false;
  await showMessage({ ...ids, message: arrived.copy });
  // Read the outbox again: the user may have typed meanwhile.
  outbox.write(findArrived(outbox.read(), messages)!.left);
  return true;
}

async function sendMessageMutation({
  t,
  ...message
}: ConversationIds & { message: string } & WithTranslation): Promise<Message> {
  return unwrap(await apiClient.endpoints.rides.sendMessage(message), t);
}
