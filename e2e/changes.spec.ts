import type { Page } from '@playwright/test';
import { ARMCHAIR, BICYCLE, COUCH, GUITAR, PRAM } from '../src/testing/seed';
import { expect, getConversationPath, loseAnswers, type Marketplace, test } from './marketplace';

const getButton = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
/** The state on the visible screen: the list of rides stays mounted below it and shows states too. */
const getState = (page: Page, name: string) =>
  page.getByText(name, { exact: true }).filter({ visible: true });
const openMenu = (page: Page) => getButton(page, 'Actions de l’annonce').click();

/** The balance of a person's wallet, in cents. */
async function getBalance(page: Page, marketplace: Marketplace, name: string): Promise<number> {
  const url = `${marketplace.url}/sandbox/sessions`;
  const answer = await page.request.post(url, { data: { email: `${name}@velmaro.test` } });
  return (await answer.json()).user.balance;
}

const refuseOnce = (marketplace: Marketplace, method: string, path: string, error = 'Refusé.') =>
  marketplace.control('POST', '/answers', {
    method,
    path: `/api/v1${path}`,
    times: 1,
    status: 422,
    body: { error },
  });

test('a cancelled ride is published again once its carrier agrees; deleting it then refunds the owner', async ({
  page: owner,
  marketplace,
}) => {
  await marketplace.signIn(owner, 'sophie@velmaro.test');
  await owner.goto(`/ride/${GUITAR.rideId}`);
  await openMenu(owner);
  await owner.getByRole('dialog').getByRole('button', { name: 'Annuler la livraison' }).click();
  await getButton(owner, "Je n'ai plus de nouvelles du transporteur").click();
  await getButton(owner, 'Remise en ligne').click();
  await refuseOnce(marketplace, 'POST', `/rides/${GUITAR.rideId}/cancel`);
  await getButton(owner, 'Confirmer').click();
  await expect(owner.getByText('Une erreur est survenue lors de la remise en ligne.')).toBeVisible();
  await loseAnswers(owner, `**/rides/${GUITAR.rideId}/cancel`);
  await getButton(owner, 'Confirmer').dblclick();
  await expect(owner.getByText("Votre demande d'annulation a été prise en compte.")).toBeVisible();
  await expect(owner.getByRole('dialog')).toHaveCount(0);
  await expect(getButton(owner, 'Actions de l’annonce')).toHaveCount(0);
  const requests = await marketplace.getRequests(`/api/v1/rides/${GUITAR.rideId}/cancel`);
  expect(requests.map(({ body }) => body)).toEqual(
    Array(2).fill({ ride_cancellation: { reason: 'no_news_from_rider', republish_ride: true } }),
  );

  const carrier = await marketplace.openAs('karim@velmaro.test', getConversationPath(GUITAR));
  await getButton(carrier, "Confirmer l'annulation").click();
  await carrier.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).dblclick();
  await expect(getButton(carrier, "Confirmer l'annulation")).toHaveCount(0);

  // The payment is kept for the next carrier, and refunded when the owner deletes the ride.
  expect(await getBalance(owner, marketplace, 'sophie')).toBe(0);
  await getButton(owner, "Supprimer l'annonce").click();
  const sheet = owner.getByRole('dialog', { name: 'Supprimer mon annonce' });
  await refuseOnce(marketplace, 'DELETE', `/rides/${GUITAR.rideId}`, 'Trop tôt.');
  await sheet.getByRole('button', { name: "Supprimer l'annonce" }).click();
  await expect(sheet.getByText('Trop tôt.')).toBeVisible();
  await expect(getState(owner, 'En ligne')).toHaveCount(1);
  await sheet.getByRole('button', { name: "Supprimer l'annonce" }).dblclick();
  await expect(owner.getByText('Votre annonce a été supprimée.')).toBeVisible();
  await expect(owner.getByRole('dialog')).toHaveCount(0);
  await expect(getButton(owner, "Supprimer l'annonce")).toHaveCount(0);
  expect(await getBalance(owner, marketplace, 'sophie')).toBe(5000);
});

test('the other party can contest a cancellation, or accept it, which pays both their shares', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto(getConversationPath(PRAM));
  await refuseOnce(marketplace, 'POST', `/rides/${PRAM.rideId}/offers/*/offer_cancellations/*/contest`);
  for (const outcome of [
    'Une erreur est survenue lors de votre choix.',
    'Cette annulation a été contestée.',
  ]) {
    await getButton(page, 'Contester').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Contester' }).dblclick();
    await expect(page.getByText(outcome)).toBeVisible();
  }
  const contestations = `/api/v1/rides/${PRAM.rideId}/offers/*/offer_cancellations/*/contest`;
  expect(await marketplace.getRequests(contestations)).toHaveLength(2);

  const before = await getBalance(page, marketplace, 'karim');
  const carrier = await marketplace.openAs('karim@velmaro.test', '/conversation/1042/5018');
  await expect(carrier.getByText("Je n'ai plus besoin de la livraison").last()).toBeVisible();
  await getButton(carrier, "Confirmer l'annulation").click();
  await carrier.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).click();
  await expect(getButton(carrier, "Confirmer l'annulation")).toHaveCount(0);
  await expect.poll(() => getBalance(page, marketplace, 'karim')).toBeGreaterThan(before);
  expect(await getBalance(page, marketplace, 'emma')).toBeGreaterThan(0);
});

test('an expired ride is published again with the dates that its owner chooses', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto('/ride/1008');
  await getButton(page, "Republier l'annonce").click();
  await expect(getButton(page, 'Republier')).toBeDisabled();
  await getButton(page, 'Mois suivant').click();
  await getButton(page, /^\D* 12 /).click();
  await getButton(page, /^\D* 9 /).click();
  await refuseOnce(marketplace, 'POST', '/rides/1008/publish', 'Pas encore.');
  await getButton(page, 'Republier').click();
  await expect(page.getByText('Pas encore.')).toBeVisible();
  await getButton(page, 'Republier').dblclick();
  await expect(page.getByText('Votre annonce a été republiée ✅')).toBeVisible();
  await expect(getState(page, 'En ligne')).toHaveCount(1);
  await expect(page.getByText(/^09 .* - 12 /)).toBeVisible();
  expect(await marketplace.getRequests('/api/v1/rides/1008/publish')).toHaveLength(2);
});

test('when a carrier withdraws, the owner gets a message and the agreed price is struck through', async ({
  page: owner,
  marketplace,
}) => {
  await marketplace.signIn(owner, 'nadia@velmaro.test');
  await owner.goto(`/conversation/${COUCH.rideId}/5106`);
  const price = owner.getByText('95 €', { exact: true });
  await expect(price).not.toHaveCSS('text-decoration-line', 'line-through');

  const carrier = await marketplace.openAs('laura@velmaro.test', `/ride/${COUCH.rideId}`);
  await openMenu(carrier);
  await carrier.getByRole('dialog').getByRole('button', { name: 'Annuler ma proposition' }).click();
  const sheet = carrier.getByRole('dialog', { name: 'Souhaitez-\u2060vous annuler votre proposition ?' });
  await sheet.getByRole('button', { name: 'Annuler ma proposition' }).click();
  await expect(owner.getByText('Laura a retiré sa proposition.')).toBeVisible();
  await expect(price).toHaveCSS('text-decoration-line', 'line-through');
});

test('a carrier can report a ride and withdraw an offer, each sent once and with errors shown', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto(`/ride/${ARMCHAIR.rideId}`);
  await getButton(page, 'Signaler cette annonce').click();
  const send = getButton(page, 'Envoyer un signalement');
  await expect(send).toBeDisabled();
  await page.getByRole('radio', { name: 'L’annonce comporte une erreur' }).click();
  await refuseOnce(marketplace, 'POST', `/rides/${ARMCHAIR.rideId}/report`);
  await send.click();
  await expect(page.getByText("Une erreur s'est produite 😕")).toBeVisible();
  await send.dblclick();
  await expect(page.getByText('Merci, votre signalement a bien été envoyé')).toBeVisible();
  const reports = await marketplace.getRequests(`/api/v1/rides/${ARMCHAIR.rideId}/report`);
  expect(reports.map(({ body }) => body)).toEqual(
    Array(2).fill({ ride_report: { reason: 'ride_has_error' } }),
  );

  await page.goto(`/ride/${BICYCLE.rideId}`);
  await openMenu(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Annuler ma proposition' }).click();
  const sheet = page.getByRole('dialog', { name: 'Souhaitez-\u2060vous annuler votre proposition ?' });
  await sheet.getByRole('button', { name: 'Annuler ma proposition' }).dblclick();
  await expect(page.getByText('Votre proposition a été annulée.')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await marketplace.getRequests(`/api/v1/rides/${BICYCLE.rideId}/offers/*/reject`)).toHaveLength(1);
});

test('a ride deleted from its card shows as deleted at once, and as online again if the server refuses', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto('/user-related-rides/all-all');
  const card = page.getByRole('article', { includeHidden: true }).filter({ hasText: 'Fauteuil en cuir' });
  await card.getByRole('button', { name: 'Actions de l’annonce' }).click();
  await getButton(page, "Supprimer l'annonce").click();
  const sheet = page.getByRole('dialog', { name: 'Supprimer mon annonce' });
  const refusal = { status: 422, body: { error: 'Trop tôt.' }, delay_ms: 2000, times: 1 };
  await marketplace.control('POST', '/answers', {
    method: 'DELETE',
    path: `/api/v1/rides/${ARMCHAIR.rideId}`,
    ...refusal,
  });
  await sheet.getByRole('button', { name: "Supprimer l'annonce" }).click();
  await expect(card).toHaveText(/^Supprimée/);
  await expect(sheet.getByText('Trop tôt.')).toBeVisible();
  await expect(card).toHaveText(/^En ligne/);
  await sheet.getByRole('button', { name: "Supprimer l'annonce" }).dblclick();
  await expect(page.getByText('Votre annonce a été supprimée.')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const requests = await marketplace.getRequests(`/api/v1/rides/${ARMCHAIR.rideId}`);
  expect(requests.filter(({ method }) => method === 'DELETE')).toHaveLength(2);
});
