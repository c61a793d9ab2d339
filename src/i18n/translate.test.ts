import { insertValues } from './insertValues';
import './signedInTexts';
import { detectLanguage } from './texts';
import { getTranslate, onMissingText } from './translate';
import type { Translate } from './types';

const t = getTranslate('commons');
const monday = new Date(2024, 1, 5, 14, 30);

it.each(['fr-CA', 'fr', 'en-US'])('speaks French on a device set to %s', (locale) => {
  expect(detectLanguage(locale)).toBe('fr');
});

it.each([
  [0, 'Voir la discussion (1)', 'gagné en 2024'],
  [1, 'Voir la discussion (1)', 'gagné en 2024'],
  [2, 'Voir les discussions (2)', 'gagnés en 2024'],
  [1_000_000, 'Voir les discussions (1000000)', 'gagnés en 2024'],
])('chooses between singular and plural for %d', (count, discussions, earned) => {
  expect(t('goToRideProposalsButton.label', { count })).toBe(discussions);
  expect(getTranslate('profile', 'currentUserProfile.dashboard')('yearEarning', { count, year: 2024 })).toBe(
    earned,
  );
});

it('uses the only text of a key without plural for every count', () => {
  expect(t('userRating.rate', { rate: 4.5, count: 12 })).toBe('4.5/5 - 12 avis');
});

it.each([
  ['dd/MM/yyyy', '05/02/2024'],
  ['dd-MM-yyyy', '05-02-2024'],
  ['MM/yy', '02/24'],
  ['dd MMM', '05 févr.'],
  ['  EEEE dd MMMM yyyy', 'lundi 05 février 2024'],
  ["dd MMMM 'à' HH'h'mm", '05 février à 14h30'],
  ["HH':'mm", '14:30'],
  ["' • ' dd/MM/yyyy 'à' HH:mm", ' •  05/02/2024 à 14:30'],
])('writes a date as %s', (pattern, written) => {
  expect(insertValues(`{{date, ${pattern}}}`, { date: monday })).toBe(written);
});

it('inserts a date that is already a text unchanged, and nothing for an invalid date', () => {
  const write = (date: unknown) => insertValues('Le {{date, dd/MM/yyyy}}', { date });
  expect(write('2024-02-05')).toBe('Le 2024-02-05');
  expect([write(12), write(undefined), write(new Date(NaN))]).toEqual(['Le ', 'Le ', 'Le ']);
});

it('keeps placeholders and tags inside a value as plain text', () => {
  const text = getTranslate('conversations')('searchableConversations.listItem.title.label', {
    title: '{{ toAddress }} $& <0>',
    fromAddress: '$t(cancel)',
    toAddress: 'Lyon',
  });
  expect(text).toBe('{{ toAddress }} $& <0> de $t(cancel) à Lyon');
});

it('looks up keys below its prefix, and keys of another namespace from the root', () => {
  const tForm = getTranslate('authentication', 'signIn.form');
  const getDefaultError = (translate: Translate) => translate('anErrorOccurred', { ns: 'commons' });
  expect(tForm('buttonLabel')).toBe('Connexion');
  expect(getDefaultError(tForm)).toBe("Une erreur s'est produite 😕");
  expect(tForm('minString', { ns: 'form', min: 8 })).toBe('Doit faire au moins 8 caractères');
});

it('returns a list as a whole', () => {
  const headers = getTranslate('rides')('publish.steps.relocationVolume.fields.volume.hint.table.headers');
  expect(headers).toEqual(['Superficie du logement', 'Volume total']);
});

it('an optional text is undefined if its key does not exist', () => {
  const getPaymentError = (code: string) =>
    t.optional(`book.steps.payment.fields.payment.errorCodes.${code}`, { ns: 'rides' });
  expect(getPaymentError('cannot_pay_during_payin_processing')).toMatch(/quinzaine de minutes/);
  expect([getPaymentError('other'), getPaymentError('constructor'), getPaymentError('')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

it('compiles only with keys and values of the tables, and shows and reports the path of a missing key', () => {
  const report = jest.fn();
  onMissingText(report);
  const free: string = 'admin';
  // @ts-expect-error no such key
  expect(t('wizardScreen.foter')).toBe('wizardScreen.foter');
  // @ts-expect-error not every text is a role
  expect(t(`completeRoles.${free}`)).toBe('completeRoles.admin');
  expect(report.mock.calls).toEqual([['commons: wizardScreen.foter'], ['commons: completeRoles.admin']]);
  // @ts-expect-error the value is missing
  t('userProfileSummary.lastSignInDate');
  // @ts-expect-error a date is not a text
  t('userProfileSummary.lastSignInDate', { date: '2024-02-05' });
  // @ts-expect-error the count is missing
  t('geocodingModalScreen.recentLocations.title');
  // @ts-expect-error no key begins like this
  t.optional(`completeRole.${free}`);
});
