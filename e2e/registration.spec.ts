import type { Page } from '@playwright/test';
import { expect, type Marketplace, PASSWORD, test } from './marketplace';

const EMAIL = 'camille.durand@velmaro.test';
const PHONE = '0612349999';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const next = (page: Page) => button(page, 'Suivant').click();
const repeat = async (times: number, act: () => Promise<void>) => {
  for (let count = 0; count < times; count += 1) await act();
};
const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click();

async function startRegistration(page: Page) {
  await page.goto('/');
  await button(page, 'Pas de compte? Inscrivez-vous').click();
}

async function leaveEmailStep(page: Page, email = EMAIL) {
  await field(page, 'Adresse e-mail').fill(email);
  await page.getByRole('checkbox', { name: "J'accepte les conditions" }).click();
  await button(page, "Je m'inscris").click();
}

async function chooseRole(page: Page, [kind, status]: readonly [string, string]) {
  await choose(page, kind);
  await next(page);
  await choose(page, status);
  await next(page);
}

async function fillInIdentity(page: Page) {
  await choose(page, 'Madame');
  await field(page, 'Prénom').fill('Camille');
  await field(page, 'Nom').fill('Durand');
  await field(page, 'Date de naissance').fill('10051990');
}

async function fillInPasswords(page: Page, password = PASSWORD) {
  await field(page, 'Mot de passe').fill(password);
  await field(page, 'Confirmation de mot de passe').fill(password);
}

async function fillInCompany(page: Page) {
  await page.getByText('Sélectionnez une option').click();
  await page.getByText('SAS / SARL').click();
  await field(page, 'SIRET').fill('80000000000000');
  await field(page, "Adresse de l'entreprise").fill('12 rue des Lilas');
  await field(page, 'Code postal').fill('01000');
  await field(page, 'Ville').fill('Bourg-en-Bresse');
}

/** Leaves the registration at the phone number, the account made. */
async function makeAccount(page: Page) {
  await startRegistration(page);
  await leaveEmailStep(page);
  await chooseRole(page, ['Expéditeur', 'Particulier']);
  await fillInIdentity(page);
  await fillInPasswords(page);
  await next(page);
  await expect(field(page, 'Numéro de téléphone')).toBeVisible();
}

async function askForCode(page: Page) {
  await field(page, 'Numéro de téléphone').fill(PHONE);
  await next(page);
}

async function enterCode(page: Page, marketplace: Marketplace, email = EMAIL) {
  await expect(field(page, 'Code de vérification')).toBeVisible();
  const message = await fetch(`${marketplace.url}/sandbox/sms?email=${encodeURIComponent(email)}`);
  await field(page, 'Code de vérification').fill((await message.json()).code);
  await button(page, 'Valider').click();
}

async function countRequests(marketplace: Marketplace, method: string, path: string) {
  const requests = await (await fetch(`${marketplace.url}/sandbox/requests?path=/api/v1${path}`)).json();
  return requests.filter((request: { method: string }) => request.method === method).length;
}

for (const { role, company, slide, action, tab } of [
  {
    role: ['Expéditeur', 'Particulier'],
    slide: 'Déposez votre annonce',
    action: 'Publier une annonce',
    tab: 'Publier',
  },
  {
    role: ['Transporteur', 'Particulier'],
    slide: 'Recherchez des annonces',
    action: 'Rechercher un colis à livrer',
    tab: 'Recherche',
  },
  {
    role: ['Expéditeur', 'Professionnel'],
    company: 'shop',
    slide: 'Déposez votre annonce',
    action: 'Publier une annonce',
    tab: 'Publier',
  },
  {
    role: ['Transporteur', 'Professionnel'],
    company: 'carrier',
    slide: 'Trouvez des annonces en un clic !',
    action: 'Rechercher un colis à livrer',
    tab: 'Recherche',
  },
] as const) {
  test(`${role.join(', ')}: from the first field to the first task`, async ({ page, marketplace }) => {
    await startRegistration(page);
    await leaveEmailStep(page);
    await chooseRole(page, role);
    await fillInIdentity(page);
    await fillInPasswords(page);
    if (company) await field(page, "Nom de l'entreprise").fill('Durand et filles');
    if (company === 'carrier') await fillInCompany(page);
    await next(page);
    await askForCode(page);
    await enterCode(page, marketplace);

    await expect(page.getByRole('heading', { name: slide })).toBeVisible();
    await expect(button(page, action)).toBeDisabled();
    await button(page, 'Passer').click();
    await expect(page.getByRole('tab', { name: tab })).toHaveAttribute('aria-selected', 'true');

    await page.reload();
    await expect(page.getByRole('tab').first()).toBeVisible();
    await expect(button(page, 'Passer')).toHaveCount(0);
  });
}

test('refusals show where they belong and nothing typed is lost', async ({ page, marketplace }) => {
  await startRegistration(page);
  await leaveEmailStep(page, 'sophie@velmaro.test');
  await expect(page.getByText('Cette adresse e-mail est déjà utilisée.')).toBeVisible();
  await field(page, 'Adresse e-mail').fill(EMAIL);
  await button(page, "Je m'inscris").click();

  await next(page);
  await expect(page.getByText('Ce champ est requis')).toBeVisible();
  await chooseRole(page, ['Transporteur', 'Particulier']);

  await fillInIdentity(page);
  await fillInPasswords(page, 'velmaro1!');
  await field(page, 'Code de parrainage (Optionnel)').fill('NOBODY');
  await next(page);
  await expect(page.getByText('Doit contenir au moins une lettre majuscule')).toBeVisible();
  await fillInPasswords(page);
  await next(page);
  await expect(page.getByText("Ce code de parrainage n'existe pas.")).toBeVisible();
  expect(await countRequests(marketplace, 'POST', '/auth')).toBe(1);

  await expect(field(page, 'Prénom')).toHaveValue('Camille');
  await field(page, 'Code de parrainage (Optionnel)').fill('');
  await next(page);
  await expect(field(page, 'Numéro de téléphone')).toBeVisible();
});

test('a number of another account has three ways out', async ({ page, marketplace }) => {
  const { user } = await (
    await fetch(`${marketplace.url}/sandbox/sessions`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ email: 'karim@velmaro.test' }),
    })
  ).json();
  await makeAccount(page);
  await field(page, 'Numéro de téléphone').fill(user.phone.replace('+33', '0').replaceAll(' ', ''));
  await next(page);
  await expect(page.getByRole('heading', { name: 'Ce numéro est déjà utilisé' })).toBeVisible();

  await choose(page, 'Contacter Velmaro');
  await next(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Compris' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await choose(page, 'Je saisis un autre numéro');
  await next(page);
  await expect(field(page, 'Numéro de téléphone')).not.toHaveValue('');

  await next(page);
  await choose(page, 'Je me connecte avec k•••@velmaro.test');
  await next(page);
  await expect(button(page, 'Connexion')).toBeVisible();
});

test('wrong codes, and codes asked for too often', async ({ page, marketplace }) => {
  await makeAccount(page);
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
  await enterCode(page, marketplace);
  await expect(button(page, 'Passer')).toBeVisible();
});

test('after a reload the registration goes on where it stood', async ({ page, marketplace }) => {
  await makeAccount(page);
  await askForCode(page);
  await expect(field(page, 'Code de vérification')).toBeVisible();

  await page.reload();
  await expect(field(page, 'Numéro de téléphone')).toHaveValue('06 12 34 99 99');
  await repeat(3, () => button(page, 'Retour').last().click());
  await expect(page.getByRole('radio', { name: 'Expéditeur' })).toBeDisabled();
  await repeat(4, () => next(page));
  await enterCode(page, marketplace);
  await expect(button(page, 'Passer')).toBeVisible();
  expect(await countRequests(marketplace, 'POST', '/auth')).toBe(1);
});

test('what was typed survives going back, and a connection that drops at every step', async ({
  page,
  marketplace,
}) => {
  /** Loses the answer to the next request on its way back; the server has done its work. */
  const loseAnswer = (path: string) =>
    page.route(
      `**/api/v1${path}`,
      async (route) => {
        await route.fetch();
        await route.abort();
      },
      { times: 1 },
    );
  const insist = async (name: string) => {
    await button(page, name).click();
    await expect(page.getByRole('alert')).toHaveText("Une erreur s'est produite 😕");
    await button(page, name).click();
  };

  await startRegistration(page);
  await field(page, 'Adresse e-mail').fill(EMAIL);
  await page.getByRole('checkbox', { name: "J'accepte les conditions" }).click();
  await loseAnswer('/checkers/email');
  await insist("Je m'inscris");
  await chooseRole(page, ['Transporteur', 'Particulier']);
  await fillInIdentity(page);
  await fillInPasswords(page);

  await repeat(2, () => button(page, 'Retour').last().click());
  await expect(page.getByRole('radio', { name: 'Transporteur' })).toBeChecked();
  await repeat(2, () => next(page));
  await expect(field(page, 'Confirmation de mot de passe')).toHaveValue(PASSWORD);

  await loseAnswer('/auth');
  await insist('Suivant');
  await field(page, 'Numéro de téléphone').fill(PHONE);
  await loseAnswer('/users/sms_confirm_code');
  await insist('Suivant');
  await enterCode(page, marketplace);
  await expect(page.getByRole('heading', { name: 'Recherchez des annonces' })).toBeVisible();
});

test.describe('through another service', () => {
  const signInWith = async (page: Page, service: string, choice: string) => {
    const opened = page.waitForEvent('popup');
    await button(page, `Continuer avec ${service}`).click();
    await (await opened).getByRole('button', { name: choice }).click();
  };

  test('a cancelled sign-in changes nothing', async ({ page }) => {
    await page.goto('/');
    await signInWith(page, 'Apple', 'Annuler');
    await expect(button(page, 'Connexion')).toBeVisible();
    await expect(page.getByRole('alert')).toHaveCount(0);
  });

  test('a new account completes what the service has told, and opens again later', async ({
    page,
    marketplace,
  }) => {
    await startRegistration(page);
    await field(page, 'Adresse e-mail').fill('typed@velmaro.test');
    await signInWith(page, 'Facebook', 'Créer un nouveau compte');
    await expect(page.getByText('Continuer avec Facebook')).toBeVisible();
    const email = await field(page, 'Adresse e-mail').inputValue();
    expect(email).toMatch(/^camille\d+@velmaro.test$/);
    await page.getByRole('checkbox', { name: "J'accepte les conditions" }).click();
    await button(page, "Je m'inscris").click();
    await next(page);
    await next(page);
    await choose(page, 'Madame');
    await field(page, 'Date de naissance').fill('10051990');
    await expect(field(page, 'Mot de passe')).toHaveCount(0);
    await next(page);
    await askForCode(page);
    await enterCode(page, marketplace, email);
    await button(page, 'Passer').click();

    await page.evaluate(() => localStorage.clear());
    await page.goto('/');
    await signInWith(page, 'Facebook', email);
    await expect(page.getByRole('tab').first()).toBeVisible();
    await expect(button(page, 'Passer')).toHaveCount(0);
  });

  test('whoever has an account can leave its registration for the sign-in screen', async ({ page }) => {
    await page.goto('/');
    await signInWith(page, 'Google', 'Yanis');
    await button(page, 'Déjà un compte? Connectez-vous').click();
    await expect(button(page, 'Connexion')).toBeVisible();
  });
});
