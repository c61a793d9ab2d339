import { keepPunctuation } from './keepPunctuation';

test('no sign that French sets apart begins a line, and no quotation mark ends one', () => {
  expect(keepPunctuation('Un trajet à 45 € ? Dites « oui » : vite !')).toBe(
    'Un trajet à 45\u00a0€\u00a0? Dites «\u00a0oui\u00a0»\u00a0: vite\u00a0!',
  );
});
