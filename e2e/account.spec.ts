import type { Page } from '@playwright/test';
import { expect, PASSWORD, test } from './marketplace';
import { CARRIER_TABS, SENDER_TABS } from './screens';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('switching between sender and carrier changes the tabs; a failed switch shows an error', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto('/current-user-profile');
  await expect(page.getByRole('tab')).toHaveText(SENDER_TABS);
  await expect(button(page, /^3.*envois en cours/)).toBeVisible();

  await marketplace.control('POST', '/answers', { method: 'PUT', path: '/api/v1/auth', status: 500 });
  await button(page, 'Passer en mode cotransporteur').click();
  await button(page, 'Valider').click();
  await expect(page.getByRole('alert')).toContainText('Une erreur');
  await button(page, 'Valider').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('tab')).toHaveText(CARRIER_TABS);
  await expect(page.getByText('Vous n’avez pas d’activité en cours.')).toBeVisible();
  await page.getByRole('tab', { name: 'Livraisons' }).click();
  await expect(page.getByRole('heading', { name: 'Livraisons' })).toBeVisible();

  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Passer en mode expéditeur').click();
  await button(page, 'Valider').click();
  await expect(page.getByRole('tab')).toHaveText(SENDER_TABS);
  await page.getByRole('tab', { name: 'Annonces' }).click();
  await expect(page.getByText('Fauteuil en cuir')).toBeVisible();
});

test('the menu does not move when the activity above it loads late', async ({ page, marketplace }) => {
  const summary = { method: 'GET', path: '/api/v1/offers/summary', delay_ms: 2000 };
  await marketplace.control('POST', '/answers', summary);
  await marketplace.signIn(page, 'lea@velmaro.test');
  await page.goto('/current-user-profile');
  const place = await button(page, /^Mes informations/).boundingBox();
  await expect(page.getByText('Vous n’avez pas d’activité en cours.')).toBeVisible();
  expect(await button(page, /^Mes informations/).boundingBox()).toEqual(place);
});

test('a user can sign out although the menu’s other requests fail', async ({ page, marketplace }) => {
  for (const path of ['/api/v1/transactions', '/api/v1/offers/summary']) {
    await marketplace.control('POST', '/answers', { method: 'GET', path, status: 500, times: 20 });
  }
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/current-user-profile');
  await button(page, 'Déconnexion').click();
  await expect(button(page, 'Connexion')).toBeVisible();
});

test('the web site opens signed in, and the app shows the phone number that was changed there', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto('/personal-informations');
  const opening = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Modifier' }).click();
  const site = await opening;
  await expect(site.getByText('Connecté en tant que Sophie Martin')).toBeVisible();
  await site.getByLabel('Nouveau numéro').fill('+33 6 12 34 56 78');
  await site.getByRole('button', { name: 'Enregistrer' }).click();
  await expect(site.getByText('Votre nouveau numéro est enregistré')).toBeVisible();
  await site.close();
  await expect(page.getByText('12 34 56 78')).toBeVisible();
});

test('a new e-mail address is refused if it is taken, and otherwise has to be confirmed', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto('/personal-informations');
  await page.getByLabel('Adresse e-mail').fill('karim@velmaro.test');
  await button(page, 'Enregistrer').click();
  await expect(page.getByText('Cette adresse e-\u2060mail est déjà utilisée.').first()).toBeVisible();

  await page.getByLabel('Adresse e-mail').fill('sophie.martin@velmaro.test');
  await button(page, 'Enregistrer').click();
  await expect(page.getByText('vous devez confirmer votre nouvelle adresse')).toBeVisible();
  await button(page, "J'ai compris").click();
  await expect(page.getByRole('heading', { name: 'Mon profil' })).toBeVisible();
});

test('the password changes only with the current one, and its screen then leaves the navigation history', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto('/infos');
  await button(page, 'Mot de passe').click();
  const fill = async (name: string, text: string) =>
    page.getByRole('textbox', { name, exact: true }).fill(text);
  await fill('Mot de passe actuel', 'Velmaro2!');
  await fill('Nouveau mot de passe', 'Velmaro3!');
  await fill('Confirmez le nouveau mot de passe', 'Velmaro3!');
  await button(page, 'Modifier').click();
  await expect(page.getByText('Le mot de passe actuel est incorrect.')).toBeVisible();

  await fill('Mot de passe actuel', PASSWORD);
  await page.keyboard.press('Enter');
  await button(page, 'Modifier').click();
  await expect(page.getByText('Votre mot de passe a bien été modifié.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Mon profil' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Mot de passe', includeHidden: true })).toHaveCount(0);
});

test('a saved address reappears if it could not be deleted, and can be deleted again', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto('/infos');
  await button(page, "Carnet d'adresses").click();
  const deleteFirst = async () => {
    await button(page, /Plus d’actions/)
      .first()
      .click();
    await button(page, 'Supprimer').click();
  };
  await marketplace.control('POST', '/answers', {
    method: 'DELETE',
    path: '/api/v1/delivery_points/*',
    status: 500,
    // The app repeats the request once after a server error, so both have to fail.
    times: 2,
  });
  await deleteFirst();
  await expect(page.getByText('Une erreur')).toBeVisible();
  await expect(page.getByText('Jeanne Martin')).toBeVisible();
  await deleteFirst();
  await expect(page.getByText('Votre adresse a été supprimée')).toBeVisible();
  await expect(page.getByText('Jeanne Martin')).toHaveCount(0);
  await expect(page.getByText('8, Rue de la République, 75001 Paris, France')).toBeVisible();
});

test.describe('removing the account', () => {
  for (const [email, reason, action, heading] of [
    ['sophie', 'Vous avez une annonce en cours.', 'Consulter mes annonces', 'Mes annonces'],
    ['karim', 'Vous avez une livraison en cours.', 'Consulter mes livraisons', 'Livraisons'],
    ['odile', "Vous disposez d'argent sur votre portefeuille", 'Consulter mon portefeuille', 'Mes paiements'],
  ] as const) {
    test(`${email} is shown why the account cannot be deleted yet`, async ({ page, marketplace }) => {
      await marketplace.signIn(page, `${email}@velmaro.test`);
      await page.goto('/infos');
      await page.getByRole('link', { name: 'Supprimer mon compte' }).click();
      await expect(page.getByRole('dialog')).toContainText(reason);
      await button(page, action).click();
      await expect(page.getByRole('heading', { name: heading })).toBeVisible();
    });
  }

  test('ends on the sign-in screen and deletes the user’s data from the device', async ({
    page,
    marketplace,
  }) => {
    await marketplace.signIn(page, 'lea@velmaro.test');
    await page.goto('/infos');
    await page.getByRole('link', { name: 'Supprimer mon compte' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Supprimer mon compte' }).click();
    await expect(button(page, 'Connexion')).toBeVisible();
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('lea@');
  });
});
