import type { Message } from '@/api/records/message';
import { findArrived } from './outbox';

const mockRecords = new Map<string, string>();
jest.mock('@/core/storage', () => ({
  storage: {
    getString: (key: string) => mockRecords.get(key),
    set: (key: string, value: string) => mockRecords.set(key, value),
  },
}));
jest.mock('@/session/useCurrentUser', () => ({ useCurrentUserId: () => 7 }));

/** Restarts the app and opens a conversation. */
function startApp() {
  jest.resetModules();
  const { renderHook } =
    require('@testing-library/react-native/pure') as typeof import('@testing-library/react-native/pure');
  const outbox = require('./outbox') as typeof import('./outbox');
  const { current } = renderHook(() => outbox.useOutbox(5008)).result;
  return { ...outbox, ...current };
}

test('after a restart, typed and unsent text is in the field again, unless the account was removed', () => {
  const message = { id: '1', message: 'Bonjour' } as import('@/api/records/message').Message;
  startApp().write({ messages: [message], draft: 'À demain' });
  const { read, forgetUnsent } = startApp();
  expect(read()).toMatchObject({ messages: [], draft: 'Bonjour\nÀ demain' });
  forgetUnsent(7);
  expect(startApp().read().draft).toBe('');
});

const OTHER = 2;
const write = (text: string, id: number = 7) =>
  ({ id: `${text} ${id}`, message: text, author: { id } }) as Message;

/** The latest request has sent "Oui" after "Bonjour". */
test.each<[situation: string, unsent: string[], conversation: Message[], left: string[] | undefined]>([
  ['the text has not arrived', ['Oui'], [], undefined],
  ['an equal text is from the other person', ['Oui'], [write('Oui', OTHER)], undefined],
  ['the text has arrived', ['Oui'], [write('Oui')], ['']],
  ['the server has removed a blank', ['Oui '], [write('Oui')], ['']],
  ['more was typed below', ['Oui\nÀ gauche'], [write('Oui')], ['À gauche']],
  ['the text was continued', ['Ouistiti'], [write('Oui')], ['Ouistiti']],
  ['the field was emptied', [''], [write('Oui')], ['']],
  ['an equal message waits', ['Oui', 'Oui', ''], [write('Oui')], ['Oui', '']],
  ['the text waits with another one', ['Oui\nÀ gauche', 'Là'], [write('Oui')], ['À gauche', 'Là']],
])('what is left to send if %s', (_, texts, conversation, left) => {
  const messages = texts.slice(0, -1).map((text) => write(text));
  const text = texts[0]!.startsWith('Oui ') ? 'Oui ' : 'Oui';
  const request = { text, authorId: 7, sentAfter: write('Bonjour').id };
  const earlier = [write('Oui'), write('Bonjour')];
  const unsent = { draft: texts.at(-1)!, messages, request };
  // Without the message before the request, which a moderator may delete, nothing proves that the text has arrived.
  expect(findArrived(unsent, [earlier[0]!, ...conversation])).toBeUndefined();
  const arrived = findArrived(unsent, [...earlier, ...conversation]);
  expect(arrived && [...arrived.left.messages.map(({ message }) => message), arrived.left.draft]).toEqual(
    left,
  );
});
