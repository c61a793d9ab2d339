import { addDays, format, subYears } from 'date-fns';
import { expect, PASSWORD, test } from './marketplace';
import {
  askForCode,
  button,
  choose,
  chooseRole,
  countRequests,
  EMAIL,
  enterCode,
  field,
  fillInIdentity,
  fillInPasswords,
  leaveEmailStep,
  next,
  repeat,
  startRegistration,
} from './registration';

/** An account whose phone number is not verified yet. */
const ALICE = 'alice@velmaro.test';

test('each error of the registration shows at its field, and what was typed stays', async ({
  page,
  marketplace,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await startRegistration(page);
  await leaveEmailStep(page, 'sophie@velmaro.test');
  await expect(page.getByText('Cette adresse e-\u2060mail est déjà utilisée.')).toBeVisible();
  await expect(field(page, 'Adresse e-mail')).toBeInViewport({ ratio: 1 });
  await field(page, 'Adresse e-mail').fill(`${EMAIL} `);
  await button(page, "Je m'inscris").click();

  await next(page);
  await expect(page.getByText('Ce champ est requis')).toBeVisible();
  await chooseRole(page, ['Transporteur', 'Particulier']);

  await fillInIdentity(page);
  await fillInPasswords(page);
  const bornTooLate = addDays(subYears(new Date(), 18), 1);
  await field(page, 'Date de naissance').fill(format(bornTooLate, 'ddMMyyyy'));
  await next(page);
  await expect(page.getByText('Vous devez avoir plus de 18 ans')).toBeInViewport();
  await field(page, 'Date de naissance').fill('10051990');

  for (const [password, confirmation, message] of [
    ['Velma1!', 'Velma1!', 'Doit faire au moins 8 caractères'],
    ['velmaro1!', 'velmaro1!', 'Doit contenir au moins une lettre majuscule'],
    ['VELMARO1!', 'VELMARO1!', 'Doit contenir au moins une lettre minuscule'],
    ['Velmaro!!', 'Velmaro!!', 'Doit contenir au moins un chiffre'],
    ['Velmaro11', 'Velmaro11', 'Doit contenir au moins un caractère spécial'],
    [PASSWORD, 'Velmaro2!', 'Les mots de passe ne correspondent pas'],
  ] as const) {
    await fillInPasswords(page, password, confirmation);
    await next(page);
    await expect(page.getByText(message)).toBeVisible();
  }
  await fillInPasswords(page);
  expect(await countRequests(marketplace, 'POST', '/auth')).toBe(0);

  await field(page, 'Code de parrainage (Optionnel)').fill('NOBODY');
  await next(page);
  await expect(page.getByText("Ce code de parrainage n'existe pas.")).toBeInViewport();
  await expect(field(page, 'Prénom')).toHaveValue('Camille');
  await field(page, 'Code de parrainage (Optionnel)').fill('karim');
  await next(page);
  await expect(field(page, 'Numéro de téléphone')).toBeVisible();
});

test('for a phone number of another account, the user can contact support, change it or sign in', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, ALICE);
  await page.goto('/');
  await field(page, 'Numéro de téléphone').fill('0600000002');
  await next(page);
  await expect(page.getByRole('heading', { name: 'Ce numéro est déjà utilisé' })).toBeVisible();

  await choose(page, 'Contacter Velmaro');
  await next(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Compris' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await choose(page, 'Je saisis un autre numéro');
  await next(page);
  await expect(field(page, 'Numéro de téléphone')).toHaveValue('06 00 00 00 02');

  await next(page);
  await choose(page, 'Je me connecte avec k•••@velmaro.test');
  await next(page);
  await expect(button(page, 'Connexion')).toBeVisible();
});

test('wrong codes and too many text messages show an error, and the right code still works', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, ALICE);
  await page.goto('/');
  await askForCode(page);
  for (const [code, message] of [
    ['12345', 'Doit faire exactement 6 caractères'],
    ['12345x', 'Le code est incorrect.'],
  ] as const) {
    await field(page, 'Code de vérification').fill(code);
    await button(page, 'Valider').click();
    await expect(page.getByText(message)).toBeVisible();
  }

  await repeat(5, () => page.getByRole('link', { name: 'Renvoyer le code' }).click());
  await expect(page.getByRole('alert')).toHaveText('Veuillez réessayer dans quelques secondes.');
  expect(await countRequests(marketplace, 'POST', '/users/sms_confirm_code')).toBe(6);

  await marketplace.control('POST', '/answers', { path: '/api/v1/checkers/phone', body: {} });
  await button(page, 'Valider').click();
  await expect(page.getByRole('alert')).toHaveText("Une erreur s'est produite 😕");
  await enterCode(page, marketplace, ALICE);
  await expect(button(page, 'Passer')).toBeVisible();
});
