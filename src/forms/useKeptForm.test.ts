const mockRecords = new Map<string, string>();
jest.mock('@/core/storage', () => ({
  storage: {
    getString: (key: string) => mockRecords.get(key),
    set: (key: string, value: string) => mockRecords.set(key, value),
  },
}));
const mockUser = { id: 7 };
jest.mock('@/session/useCurrentUser', () => ({ useCurrentUserId: () => mockUser.id }));

/** An app that was started anew, in which the user opens a form. */
function openForm(userId: number) {
  mockUser.id = userId;
  jest.resetModules();
  const { act, renderHook } =
    require('@testing-library/react-native/pure') as typeof import('@testing-library/react-native/pure');
  const { useKeptForm, forgetKeptForms } = require('./useKeptForm') as typeof import('./useKeptForm');
  const { form, forget } = renderHook(() =>
    useKeptForm('first offer 1002', { defaultValues: { message: '' } }),
  ).result.current;
  return {
    text: form.getValues('message'),
    type: (text: string) => act(() => form.setValue('message', text)),
    forget,
    forgetKeptForms,
  };
}

test('what was typed when the app ended waits for its user until it is sent or their account has gone', () => {
  openForm(7).type('Je passe mardi');
  openForm(8).type('Je passe jeudi');
  expect(openForm(7).text).toBe('Je passe mardi');
  openForm(7).forget();
  expect(openForm(7).text).toBe('');
  expect(openForm(8).text).toBe('Je passe jeudi');
  openForm(7).forgetKeptForms(8);
  expect(openForm(8).text).toBe('');
});

test('a record that cannot be read stops nobody', () => {
  mockRecords.set('kept-forms', '[["8 first');
  expect(openForm(8).text).toBe('');
});
