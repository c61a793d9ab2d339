import type { Message } from '@/api/records/message';
import type { OfferProposal } from '@/api/records/offerProposal';

export type ConversationRow =
  | { type: 'date'; key: string; item: Date }
  | { type: 'message'; key: string; item: Message }
  | { type: 'offerProposal'; key: string; item: OfferProposal };

interface ConversationRecords {
  messages?: readonly Message[] | null;
  offerProposals?: readonly OfferProposal[];
}

/** The rows of an inverted list: newest first, and the date of each day after its messages and proposals. */
export function buildConversationRows({
  messages,
  offerProposals = [],
}: ConversationRecords): ConversationRow[] {
  const entries = [
    ...(messages ?? []).map(toEntry),
    ...offerProposals.map((item) => ({
      type: 'offerProposal' as const,
      key: `proposal-${item.id}`,
      item,
      time: Date.parse(item.created_at),
    })),
  ].sort((one, other) => one.time - other.time);
  return addDates(entries).reverse();
}

/** The rows of messages that are being sent, oldest first. They come last, even if the device's clock is late. */
export function buildUnsentRows(
  unsentMessages: readonly Message[],
  rows: readonly ConversationRow[],
): ConversationRow[] {
  const lastDate = rows.find((row) => row.type === 'date');
  return addDates(unsentMessages.map(toEntry), lastDate?.item);
}

type Entry = Exclude<ConversationRow, { type: 'date' }> & { time: number };

/** Adds a date before the first entry of each day. Entries and rows are sorted from oldest to newest. */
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
