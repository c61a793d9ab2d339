import type { Message } from '@/api/records/message';
import type { OfferProposal } from '@/api/records/offerProposal';

/** Matches emoji and their joiners: everything but letters, digits, punctuation, spaces and line breaks. */
const EMOJI_REGEX = /[^\p{L}\p{N}\p{P}\p{Z}^$\n]/gu;

/** Messages made of emoji only are shown in a large font. */
export function isEmojiOnly(text: string): boolean {
  return text.replace(EMOJI_REGEX, '').replaceAll(' ', '') === '';
}

/** Distinguishes messages from proposals. A proposal has no receipts of its own, but those of its first message. */
function isMessage(item: Message | OfferProposal): item is Message {
  return 'receipts' in item;
}

/** Whether the other party has read what the user has sent. */
export function isSeen(item: Message | OfferProposal, currentUserId: number | undefined): boolean {
  if (isMessage(item))
    return item.receipts.find(({ receiver_id }) => receiver_id !== currentUserId)?.is_read ?? false;
  const receipts = item.messages?.[0]?.receipts ?? [];
  return receipts.some(({ mailbox_type, is_read }) => mailbox_type === 'inbox' && is_read);
}
