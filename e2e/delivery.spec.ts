import type { Page } from '@playwright/test';
import { GUITAR, PREPAID_TRUNK, SHELF, VIOLIN } from '../src/testing/seed';
import { expect, loseAnswers, PASSWORD, test } from './marketplace';

const SOPHIE = 'sophie@velmaro.test';
const KARIM = 'karim@velmaro.test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page) => page.getByRole('dialog');
const inSheet = (page: Page, name: string) => dialog(page).getByRole('button', { name, exact: true });

test('owner and carrier confirm the pickup and the delivery, and review each other', async ({
  page,
  browser,
  marketplace,
}) => {
  const owner = page;
  const carrier = await (await browser.newContext({ baseURL: marketplace.url })).newPage();
  await marketplace.signIn(owner, SOPHIE);
  await marketplace.signIn(carrier, KARIM);
  await Promise.all([owner.goto(`/ride/${GUITAR.rideId}`), carrier.goto(`/ride/${GUITAR.rideId}`)]);

  // The second press must not confirm the delivery as well, which would pay the carrier.
  await button(owner, 'Confirmer la collecte').click();
  await inSheet(owner, 'Confirmer la prise en charge').dblclick();
  await expect(owner.getByText('La collecte du colis a été pris en compte')).toBeVisible();
  await button(owner, 'Voir le code de confirmation').click();
  await expect(dialog(owner)).toContainText('4821');

  await button(carrier, 'Confirmer la livraison').click();
  await expect(dialog(carrier)).not.toContainText('4821');
  const code = dialog(carrier).getByRole('textbox', { name: 'Code de confirmation' });
  const complete = inSheet(carrier, 'Confirmer la livraison');
  await complete.click();
  await expect(dialog(carrier)).toContainText('Ce champ est requis');
  await code.fill('0012');
  await complete.click();
  await expect(dialog(carrier)).toContainText('Le code de confirmation est incorrect.');
  await expect(code).toHaveValue('0012');
  await code.fill('4821');
  await complete.click();
  await expect(carrier.getByText('La livraison a été confirmée')).toBeVisible();
  const sent = await marketplace.getRequests(`/api/v1/rides/${GUITAR.rideId}/complete`);
  expect(sent.map(({ body }) => body.delivery_confirmation_code)).toEqual([12, 4821]);

  // The owner's sheet is still open, although the carrier has confirmed the delivery.
  await inSheet(owner, 'Annuler').click();
  for (const [reviewer, stars] of [
    [owner, 5],
    [carrier, 3],
  ] as const) {
    await button(reviewer, 'Laisser un avis').click();
    await inSheet(reviewer, "Envoyer l'avis").click();
    await expect(dialog(reviewer)).toContainText('Merci de sélectionner une note');
    await dialog(reviewer)
      .getByRole('radio', { name: `${stars} / 5` })
      .click();
    await dialog(reviewer).getByRole('textbox').fill('Tout s’est bien passé.');
    const store = stars > 3 ? reviewer.waitForEvent('popup') : undefined;
    await inSheet(reviewer, "Envoyer l'avis").dblclick();
    await expect(reviewer.getByText('Votre avis a été publié')).toBeVisible();
    await expect(button(reviewer, 'Laisser un avis')).toHaveCount(0);
    await (await store)?.close();
    expect(reviewer.context().pages()).toHaveLength(1);
  }
  expect(await marketplace.getRequests(`/api/v1/rides/${GUITAR.rideId}/ratings`)).toMatchObject(
    expect.arrayContaining([expect.objectContaining({ method: 'POST' })]),
  );
  await carrier.context().close();
});

test('after a lost answer, the app checks whether the delivery is confirmed instead of confirming it again', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'maxime@velmaro.test');
  // Block the realtime channel, by which the page would learn that the delivery is confirmed.
  await page.routeWebSocket(/./, () => undefined);
  await page.goto('/ride/1408');
  await loseAnswers(page, '**/rides/1408/complete');
  const records = /\/rides\/1408(\/offers\/\d+)?$/;
  await button(page, 'Confirmer la livraison').click();
  await page.route(records, (route) => route.abort());
  await dialog(page).getByRole('textbox').fill('0000');
  const complete = inSheet(page, 'Confirmer la livraison');
  await complete.click();
  await expect(dialog(page)).toContainText("Une erreur s'est produite");
  const question = page.waitForRequest(records);
  await complete.click();
  await question;
  await expect(complete).not.toHaveAttribute('aria-busy', 'true');
  await expect(page.getByText('La livraison a été confirmée')).toHaveCount(0);

  await page.unroute(records);
  await complete.click();
  await expect(page.getByText('La livraison a été confirmée')).toBeVisible();
  const sent = await marketplace.getRequests('/api/v1/rides/1408/complete');
  expect(sent.map(({ body }) => body)).toEqual([{ delivery_confirmation_code: 0 }]);
});

test('the owner sees why the server refuses a confirmation, and can send the code as a message', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, SOPHIE);
  await page.goto(`/ride/${SHELF.rideId}`);
  await button(page, 'Voir le code de confirmation').click();
  const refusal = {
    method: 'POST',
    path: '/api/v1/rides/*/complete',
    status: 422,
    body: { error: 'Pas encore.' },
  };
  await marketplace.control('POST', '/answers', refusal);
  await inSheet(page, 'Confirmer la livraison').click();
  await expect(dialog(page).getByRole('alert')).toHaveText('Pas encore.');

  // The button works on the ride's page and in the conversation, also after the text was deleted there.
  const message = page.getByRole('textbox', { name: 'Écrire un message' });
  for (let time = 0; time < 2; time++) {
    await inSheet(page, 'Envoyer le code au transporteur').click();
    await expect(message).toHaveValue('Voici le code pour confirmer la livraison : 2750');
    await expect(dialog(page)).toHaveCount(0);
    await message.fill('');
    await button(page, 'Voir le code de confirmation').click();
  }
});

test('a prepaid ride shows its tracking; its code is copied, because such rides have no messages', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'claire@velmaro.test');
  const unknown = { method: 'GET', path: '/api/v1/rides/seller_tracking/*', status: 404, body: {} };
  await marketplace.control('POST', '/answers', unknown);
  await page.goto(`/ride/${PREPAID_TRUNK.rideId}`);
  await expect(page.getByRole('alert')).toContainText("Une erreur s'est produite");
  const opened = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'VB1032' }).click();
  expect(new URL((await opened).url()).pathname).toBe('/tracking/buyer/VB1032');
  await page.getByRole('alert').getByRole('button', { name: 'Réessayer' }).click();
  await expect(page.getByText('Collecte effectuée')).toBeVisible();

  await button(page, 'Voir le code de confirmation').click();
  await inSheet(page, 'Envoyer le code au transporteur').click();
  await expect(page.getByText('Code copié !')).toBeVisible();
});

test('the carrier can announce the arrival by text message, and sees an error if the device cannot send any', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, KARIM);
  await page.goto(`/ride/${GUITAR.rideId}`);
  await button(page, 'Prévenir de mon arrivée par SMS').click();
  const send = inSheet(page, 'Envoyer le SMS');
  await send.click();
  await expect(dialog(page)).toContainText('Ce champ est requis');
  await dialog(page).getByRole('radio', { name: '1 heure 30 minutes' }).click();
  await send.click();
  await expect(page.getByText("Nous n'avons pas réussi à lancer votre application de SMS")).toBeVisible();

  await page.evaluate(() => localStorage.setItem('text-messages', 'on'));
  await send.click();
  await expect(dialog(page)).toHaveCount(0);
  expect(await page.evaluate(() => window.sentTextMessage)).toEqual({
    recipient: '+33600000001',
    text: 'Bonjour, j’arrive dans environ 1 heure 30 minutes pour votre livraison Velmaro. Karim',
  });
});

test('a prompt asks for a missing review once per sign-in, but not while a ride is open', async ({
  page,
  marketplace,
}) => {
  const prompt = page.getByRole('dialog', { name: 'Évaluez votre dernière livraison avec Tom G.' });
  const asked = () => page.waitForResponse('**/last_completed_order_with_no_rating');
  await marketplace.signIn(page, 'emma@velmaro.test');
  let answer = asked();
  await page.goto(`/ride/${VIOLIN.rideId}`);
  await answer;
  await expect(button(page, 'Laisser un avis')).toBeVisible();
  await expect(prompt).toHaveCount(0);
  await button(page, 'Retour').click();
  await prompt.getByRole('button', { name: 'Plus tard' }).click();
  // The answer is stored once the sheet has closed. Only then is the screen below it accessible.
  await expect(page.getByRole('tab', { name: 'Messagerie' })).toBeVisible();
  await expect(prompt).toHaveCount(0);

  answer = asked();
  await page.reload();
  await answer;
  await page.getByRole('tab', { name: 'Messagerie' }).click();
  await expect(page.getByRole('tab', { name: 'Messagerie', selected: true })).toBeVisible();
  await expect(prompt).toHaveCount(0);

  await marketplace.control('DELETE', '/sessions');
  await page.reload();
  await page.getByLabel('Adresse e-mail').fill('emma@velmaro.test');
  await page.getByRole('textbox', { name: 'Mot de passe' }).fill(PASSWORD);
  await page.getByRole('button', { name: 'Connexion' }).click();
  await expect(prompt).toBeVisible();
});
