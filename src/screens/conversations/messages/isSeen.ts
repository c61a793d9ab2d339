import type { Message } from '@/api/records/message';
import type { OfferProposal } from '@/api/records/offerProposal';

/** Proposals have no receipts of their own: those of their first message count. */
export function isMessage(item: Message | OfferProposal): item is Message {
  return 'receipts' in item;
}

/** Whether the other party has read what the user has sent. */
export function isSeen(item: Message | OfferProposal, currentUserId: number | undefined): boolean {
  if (isMessage(item))
    return item.receipts.find(({ receiver_id }) => receiver_id !== currentUserId)?.is_read ?? false;
  const receipts = item.messages?.[0]?.receipts ?? [];
  return receipts.some(({ mailbox_type, is_read }) => mailbox_type === 'inbox' && is_read);
}
