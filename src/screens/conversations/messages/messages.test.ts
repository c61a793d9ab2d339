import type { Message } from '@/api/records/message';
import type { OfferProposal } from '@/api/records/offerProposal';
import { buildConversationRows, buildUnsentRows } from './buildConversationRows';
import { isEmojiOnly, isSeen } from './messageRules';

const message = (id: Message['id'], created_at: string, fields: Partial<Message> = {}) =>
  ({ id, created_at, message: '', receipts: [], ...fields }) as unknown as Message;
const proposal = (id: number, created_at: string, fields: Partial<OfferProposal> = {}) =>
  ({ id, created_at, ...fields }) as OfferProposal;

test('messages and proposals are listed newest first, each day followed by its date', () => {
  const rows = buildConversationRows({
    messages: [
      message(1, '2025-12-31T23:50:00'),
      message(2, '2026-01-01T00:10:00'),
      message(3, '2026-01-01T00:10:00'),
    ],
    offerProposals: [proposal(1, '2026-01-01T00:05:00')],
  });
  // Messages "a" and "b" come from a device whose clock is a day late, "c" is written the next day at midnight.
  const unsentMessages = [
    message('a', '2025-12-31T09:00:00'),
    message('b', '2025-12-31T08:00:00'),
    message('c', '2026-01-02T00:00:00'),
  ];
  const allRows = [...buildUnsentRows(unsentMessages, rows).reverse(), ...rows];
  expect(allRows.map(({ type, key, item }) => (type === 'date' ? item.toDateString() : key))).toEqual([
    'message-c',
    'Fri Jan 02 2026',
    'message-b',
    'message-a',
    'message-3',
    'message-2',
    'proposal-1',
    'Thu Jan 01 2026',
    'message-1',
    'Wed Dec 31 2025',
  ]);
  expect(buildConversationRows({})).toEqual([]);
});

test.each([
  ['🙂', true],
  ['👍🏽 ❤️', true],
  ['👨‍👩‍👧‍👦', true],
  ['+++', true],
  ['€', true],
  ['', true],
  ['🙂!', false],
  ['🙂 ok', false],
  ['🙂2', false],
  ['🙂\n🙂', false],
  ['🙂\u00a0', false],
])('%s is made of emoji only: %s', (text, isEmoji) => {
  expect(isEmojiOnly(text)).toBe(isEmoji);
});

const receipt = (receiver_id: number, is_read: boolean, mailbox_type = 'inbox') => ({
  receiver_id,
  is_read,
  mailbox_type,
});

test.each([
  [message(1, '', { receipts: [receipt(1, true, 'sentbox'), receipt(2, true)] }), true],
  [message(1, '', { receipts: [receipt(1, true, 'sentbox'), receipt(2, false)] }), false],
  [message('a', ''), false],
  [proposal(1, '', { messages: [message(1, '', { receipts: [receipt(2, true)] })] }), true],
  [proposal(1, '', { messages: [message(1, '', { receipts: [receipt(1, true, 'sentbox')] })] }), false],
  [proposal(1, '', { messages: [] }), false],
])('whether the other party has read a message or a proposal (case %#)', (item, hasSeen) => {
  expect(isSeen(item, 1)).toBe(hasSeen);
});
