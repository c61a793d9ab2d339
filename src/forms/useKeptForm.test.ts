const mockRecords = new Map<string, string>();
jest.mock('@/core/storage', () => ({
  storage: {
    getString: (key: string) => mockRecords.get(key),
    set: (key: string, value: string) => mockRecords.set(key, value),
  },
}));
const mockUser = { id: 7 };
jest.mock('@/session/useCurrentUser', () => ({ useCurrentUserId: () => mockUser.id }));

const OFFER = { message: 'Bonjour', price: 5000 };

/** Restarts the app and opens a form. Its message is stored, but its price comes from the record. */
function openForm(userId: number, values = OFFER) {
  mockUser.id = userId;
  jest.resetModules();
  const { act, renderHook } =
    require('@testing-library/react-native/pure') as typeof import('@testing-library/react-native/pure');
  const { useController } = require('react-hook-form') as typeof import('react-hook-form');
  const { useKeptForm, forgetKeptForms } = require('./useKeptForm') as typeof import('./useKeptForm');
  const { result, rerender } = renderHook(
    (record: typeof OFFER) => {
      const kept = useKeptForm({ name: 'first offer 1002', values: record, keptFields: ['message'] });
      const { control } = kept.form;
      return {
        ...kept,
        message: useController({ control, name: 'message' }).field,
        price: useController({ control, name: 'price' }).field,
      };
    },
    { initialProps: values },
  );
  return {
    getValues: () => result.current.form.getValues(),
    type: (field: keyof typeof OFFER, value: unknown) =>
      act(async () => result.current[field].onChange(value)),
    change: (record: typeof OFFER) => act(async () => rerender(record)),
    forget: () => result.current.forget(),
    forgetKeptForms,
  };
}

test("typed text survives a restart until it has been sent or the user's texts are deleted", async () => {
  await openForm(7).type('message', 'Je passe mardi');
  await openForm(8).type('message', 'Je passe jeudi');
  expect(openForm(7).getValues().message).toBe('Je passe mardi');
  openForm(7).forget();
  expect(openForm(7).getValues().message).toBe('Bonjour');
  expect(openForm(8).getValues().message).toBe('Je passe jeudi');
  openForm(7).forgetKeptForms(8);
  expect(openForm(8).getValues().message).toBe('Bonjour');
});

test("a field that is not stored has the record's value, and changes with it until the user types", async () => {
  const form = openForm(9);
  await form.type('message', 'Je passe mardi');
  await form.change({ ...OFFER, price: 8000 });
  expect(form.getValues()).toEqual({ message: 'Je passe mardi', price: 8000 });
  await form.type('price', 7000);
  await form.change({ ...OFFER, price: 9000 });
  expect(form.getValues().price).toBe(7000);

  const reopened = openForm(9, { ...OFFER, price: 9000 });
  await reopened.change({ message: 'Bonjour Sophie', price: 9500 });
  expect(reopened.getValues()).toEqual({ message: 'Je passe mardi', price: 9500 });
});

test('if an older version stored all fields, only those in `keptFields` are prefilled', () => {
  const stored = { message: 'Je passe mardi', price: '' };
  mockRecords.set('kept-forms', JSON.stringify([['7 first offer 1002', stored]]));
  expect(openForm(7).getValues()).toEqual({ ...OFFER, message: 'Je passe mardi' });
});

test('if the stored text is not JSON, the form has its initial values', () => {
  mockRecords.set('kept-forms', '[["8 first');
  expect(openForm(8).getValues()).toEqual(OFFER);
});
