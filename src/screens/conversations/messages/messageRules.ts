import type { Message } from '@/api/records/message';
import type { OfferProposal } from '@/api/records/offerProposal';

/** Everything but letters, digits, punctuation, blanks and line ends: emoji, and what they are joined with. */
export const EMOJI_REGEX = /[^\p{L}\p{N}\p{P}\p{Z}^$\n]/gu;

/** Such a message is drawn large. */
export function isEmojiOnly(text: string): boolean {
  return text.replace(EMOJI_REGEX, '').replaceAll(' ', '') === '';
}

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
