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
  expect(read()).toEqual({ messages: [], draft: 'Bonjour\nÀ demain' });
  forgetUnsent(7);
  expect(startApp().read().draft).toBe('');
});
