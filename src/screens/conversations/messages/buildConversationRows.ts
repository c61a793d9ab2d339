import type { Message } from '@/api/records/message';
import type { OfferProposal } from '@/api/records/offerProposal';

export type ConversationRow =
  | { type: 'date'; key: string; item: Date }
  | { type: 'message'; key: string; item: Message }
  | { type: 'offerProposal'; key: string; item: OfferProposal };

interface ConversationRecords {
  messages?: readonly Message[];
  offerProposals?: readonly OfferProposal[];
}

/** Messages and proposals, newest first, each day followed by its date: the list is drawn from its end. */
export function buildConversationRows({
  messages = [],
  offerProposals = [],
}: ConversationRecords): ConversationRow[] {
  const entries = [
    ...messages.map(toEntry),
    ...offerProposals.map((item) => ({
      type: 'offerProposal' as const,
      key: `proposal-${item.id}`,
      item,
      time: Date.parse(item.created_at),
    })),
  ].sort((one, other) => one.time - other.time);
  return addDates(entries).reverse();
}

/** What has just been written, oldest first. It follows the other rows, whatever the clock of the device says. */
export function buildUnsentRows(
  unsentMessages: readonly Message[],
  rows: readonly ConversationRow[],
): ConversationRow[] {
  const lastDate = rows.find((row) => row.type === 'date');
  return addDates(unsentMessages.map(toEntry), lastDate?.item);
}

type Entry = Exclude<ConversationRow, { type: 'date' }> & { time: number };

/** From the oldest entry to the newest. */
function addDates(entries: Entry[], lastDate?: Date): ConversationRow[] {
  const rows: ConversationRow[] = [];
  let nextDay = lastDate ? getNextDay(lastDate) : -Infinity;
  for (const { time, ...row } of entries) {
    if (time >= nextDay) {
      const date = new Date(new Date(time).setHours(0, 0, 0, 0));
      rows.push({ type: 'date', key: `date-${date.getTime()}`, item: date });
      nextDay = getNextDay(date);
    }
    rows.push(row);
  }
  return rows;
}

function getNextDay(date: Date): number {
  return new Date(date).setDate(date.getDate() + 1);
}

function toEntry(item: Message) {
  return { type: 'message' as const, key: `message-${item.id}`, item, time: Date.parse(item.created_at) };
}
