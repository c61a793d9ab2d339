import type { Message } from '@/api/records/message';
import type { OfferProposal } from '@/api/records/offerProposal';

export type ConversationRow =
  | { type: 'date'; key: string; item: Date }
  | { type: 'message'; key: string; item: Message }
  | { type: 'offerProposal'; key: string; item: OfferProposal };

interface ConversationRecords {
  messages?: readonly Message[];
  offerProposals?: readonly OfferProposal[];
  unsentMessages?: readonly Message[];
}

/** Messages and proposals, newest first, each day followed by its date: the list is drawn from its end. */
export function buildConversationRows({
  messages = [],
  offerProposals = [],
  unsentMessages = [],
}: ConversationRecords): ConversationRow[] {
  const entries = [
    ...messages.map(toMessageRow),
    ...offerProposals.map((item) => ({
      type: 'offerProposal' as const,
      key: `proposal-${item.id}`,
      item,
      time: Date.parse(item.created_at),
    })),
  ].sort((one, other) => one.time - other.time);

  const rows: ConversationRow[] = [];
  let lastDay = -Infinity;
  // What has just been written stands last, whatever the clock of the device says.
  for (const { time, ...row } of [...entries, ...unsentMessages.map(toMessageRow)]) {
    const day = new Date(time).setHours(0, 0, 0, 0);
    if (day > lastDay) {
      rows.push({ type: 'date', key: `date-${day}`, item: new Date(day) });
      lastDay = day;
    }
    rows.push(row);
  }
  return rows.reverse();
}

function toMessageRow(item: Message) {
  return { type: 'message' as const, key: `message-${item.id}`, item, time: Date.parse(item.created_at) };
}
