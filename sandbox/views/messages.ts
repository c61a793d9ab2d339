import { getParties } from '../rules/parties';
import type { MessageRecord, OfferRecord, ProposalRecord } from '../store/records';
import { viewFile, type Viewer } from './viewer';

export function viewMessage(viewer: Viewer, message: MessageRecord) {
  const { store } = viewer;
  const conversation = store.conversations.require(message.conversation_id);
  return {
    id: message.id,
    message: message.message,
    is_system: message.author_id === null,
    ...viewAuthorship(viewer, store.offers.require(conversation.offer_id), message.author_id, (id) =>
      message.read_by.includes(id),
    ),
    created_at: message.created_at,
    updated_at: message.created_at,
  };
}

export function viewProposal(viewer: Viewer, { is_read, ...proposal }: ProposalRecord) {
  const offer = viewer.store.offers.require(proposal.offer_id);
  return {
    ...proposal,
    // Add a message without text: the app reads from its receipts whether the proposal has been read.
    messages: [
      {
        id: proposal.id,
        message: '',
        is_system: false,
        ...viewAuthorship(viewer, offer, proposal.owner_id, () => is_read),
        created_at: proposal.created_at,
        updated_at: proposal.created_at,
      },
    ],
  };
}

function viewAuthorship(
  viewer: Viewer,
  offer: OfferRecord,
  authorId: number | null,
  hasRead: (userId: number) => boolean,
) {
  const author = viewer.store.users.get(authorId);
  return {
    author: { id: authorId, avatar_key: viewFile(viewer, author?.avatar ?? null) },
    receipts: getParties(viewer.store, offer).map((id) => ({
      receiver_id: id,
      is_read: id === authorId || hasRead(id),
      mailbox_type: id === authorId ? 'sentbox' : 'inbox',
    })),
  };
}
