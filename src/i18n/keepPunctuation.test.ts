import { keepPunctuation, keepTitle } from './keepPunctuation';

test.each([
  [
    'Un trajet à 45 € ? Dites « oui » : vite !',
    'Un trajet à 45\u00a0€\u00a0? Dites «\u00a0oui\u00a0»\u00a0: vite\u00a0!',
  ],
  ['Appelez le 06 12 xx xx xx, 20 à 30 fois', 'Appelez le 06\u00a012\u00a0xx\u00a0xx\u00a0xx, 20 à 30 fois'],
  ['Colis livré 🚛 Merci 👋', 'Colis livré\u00a0🚛 Merci\u00a0👋'],
  ['Un e-mail ? Merci de vous re-connecter', 'Un e-\u2060mail\u00a0? Merci de vous re-\u2060connecter'],
  ['Camion 20 m³ à 5 km, 3 meubles', 'Camion 20\u00a0m³ à 5\u00a0km, 3 meubles'],
])(
  '"%s" has no line break before punctuation or a unit, inside a phone number or inside "e-mail"',
  (text, kept) => {
    expect(keepPunctuation(text)).toBe(kept);
  },
);

test.each([
  ['Que souhaitez-vous faire ?', 'Que souhaitez-\u2060vous faire\u00a0?'],
  ['De Saint-Germain-en-Laye', 'De Saint-Germain-\u2060en-\u2060Laye'],
  ['Lyon - Paris', 'Lyon - Paris'],
])('the title "%s" has no line break between a hyphen and a short word', (text, kept) => {
  expect(keepTitle(text)).toBe(kept);
});
