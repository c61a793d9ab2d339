import type { Browser, Page } from '@playwright/test';
import { ARMCHAIR, BOOKS, COUCH, PREPAID_ARMCHAIR } from '../src/testing/seed';
import { expect, loseAnswers, type Marketplace, test } from './marketplace';

const PROPOSALS = '/api/v1/rides/*/offers/*/offer_proposals';
const OFFERS = '/api/v1/rides/*/offers';

async function open(page: Page, marketplace: Marketplace, email: string, path: string): Promise<void> {
  await marketplace.signIn(page, `${email}@velmaro.test`);
  await page.goto(path);
  const button = page.getByRole('button').filter({ visible: true }).first();
  await expect(button).toBeVisible();
}

/** Opens a page for another person in a separate browser context. */
async function openAnother(browser: Browser, marketplace: Marketplace, email: string, path: string) {
  const context = await browser.newContext({ baseURL: marketplace.url });
  const page = await context.newPage();
  await page.addInitScript(() => localStorage.setItem('waiting-time-factor', '0.05'));
  await open(page, marketplace, email, path);
  return page;
}

const getButton = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const getPrice = (page: Page) => page.getByRole('textbox', { name: 'Prix' });

test('a carrier’s price is refused, the owner’s is accepted, and the owner can book', async ({
  page: owner,
  browser,
  marketplace,
}) => {
  const carrier = await openAnother(browser, marketplace, 'lea', `/ride/${ARMCHAIR.rideId}`);
  await getButton(carrier, 'Me proposer').click();
  await carrier.getByRole('textbox', { name: 'Ma proposition' }).fill('54');
  await getButton(carrier, 'Valider').dblclick();
  await expect(carrier.getByText('Votre proposition a été envoyée 💬')).toBeVisible();
  expect(await marketplace.getRequests(OFFERS)).toHaveLength(1);

  // The carrier gets 90 % of what the owner pays: 54 € of 60 €.
  await open(owner, marketplace, 'sophie', `/ride/${ARMCHAIR.rideId}`);
  await getButton(owner, /^Léa P\..*60\s€/).click();
  await expect(owner.getByText('Dont 54 € pour le transporteur')).toBeVisible();
  await carrier.goto(owner.url());
  await expect(getButton(carrier, 'Faire une offre')).toBeVisible();

  await getButton(owner, 'Refuser').dblclick();
  await getButton(owner, 'Faire une offre').click();
  const counterOffer = owner.getByRole('dialog', { name: 'Faire une contre proposition' });
  await getPrice(owner).fill('24');
  await expect(getButton(owner, 'Envoyer ma proposition')).toBeDisabled();
  await getPrice(owner).fill('55');
  await getPrice(owner).press('Enter');
  await expect(counterOffer).toHaveCount(0);
  expect(await marketplace.getRequests(`${PROPOSALS}/*/reject`)).toHaveLength(1);
  const proposals = await marketplace.getRequests(PROPOSALS);
  expect(proposals.filter(({ method }) => method === 'POST')).toHaveLength(1);

  await expect(carrier.getByText('49.50 €')).toBeVisible();
  await getButton(carrier, 'Accepter').click();
  await expect(getButton(carrier, 'Faire une offre')).toBeVisible();

  await expect(getButton(owner, 'Faire une offre')).toBeVisible();
  await getButton(owner, 'Réserver').click();
  await getButton(owner, 'Oui, je réserve').dblclick();
  await expect(owner.getByRole('heading', { name: 'Choisissez votre assurance' })).toBeVisible();
  await owner.goBack();
  await expect(getButton(owner, 'Réserver')).toBeVisible();
  await carrier.context().close();
});

test('an owner who books without an agreed price enters one, and sees the carrier’s share of it', async ({
  page,
  marketplace,
}) => {
  await open(page, marketplace, 'nadia', `/conversation/${COUCH.rideId}/5101`);
  await getButton(page, 'Réserver').click();
  await expect(page.getByText('Dont 90€ pour le transporteur')).toBeVisible();

  // The answer for 80 € arrives after the one for 70 €, and must not replace it.
  const conversion = { method: 'GET', path: '/api/v1/prices/convert' };
  await marketplace.control('POST', '/answers', { ...conversion, times: 1, delay_ms: 1500 });
  await getPrice(page).fill('80');
  await expect.poll(() => marketplace.getRequests(conversion.path)).toHaveLength(2);
  await getPrice(page).fill('70');
  await expect(page.getByText('Dont 63€ pour le transporteur')).toBeVisible();

  const body = { errors: { offer: ['est trop bas'] } };
  await marketplace.control('POST', '/answers', { method: 'POST', path: PROPOSALS, status: 422, body });
  await getButton(page, 'Oui, je réserve').click();
  await expect(page.getByText('est trop bas')).toBeVisible();
  await expect(getPrice(page)).toHaveValue('70');
  await expect(page.getByText('Dont 63€ pour le transporteur')).toBeVisible();
  await getButton(page, 'Oui, je réserve').click();
  await expect(page.getByRole('heading', { name: 'Choisissez votre assurance' })).toBeVisible();
});

test('if the server refuses that a price is accepted, the reason shows and a second try works', async ({
  page,
  marketplace,
}) => {
  await open(page, marketplace, 'antoine', `/conversation/${COUCH.rideId}/5105`);
  const refusal = { error: 'Cette proposition a changé.' };
  const path = `${PROPOSALS}/*/accept`;
  await marketplace.control('POST', '/answers', { method: 'POST', path, status: 422, body: refusal });
  await getButton(page, 'Accepter').click();
  await expect(page.getByText(refusal.error)).toBeVisible();
  await getButton(page, 'Accepter').click();
  await expect(getButton(page, 'Faire une offre')).toBeVisible();
});

test('a prepaid ride is booked once its carrier has chosen a pickup slot and a later delivery slot', async ({
  page,
  marketplace,
}) => {
  await open(page, marketplace, 'lea', `/ride/${PREPAID_ARMCHAIR.rideId}`);
  await getButton(page, 'Réserver un créneau').click();
  const choose = async (field: RegExp, slot: RegExp) => {
    await getButton(page, field).click();
    await page.getByRole('dialog').getByText(slot).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await getButton(page, 'Je livre').click();
  await expect(page.getByText('Ce champ est requis')).toHaveCount(2);
  await choose(/^Créneau d'enlèvement/, /après-midi\.$/);
  await choose(/^Créneau de livraison/, /matin\.$/);
  await getButton(page, 'Je livre').click();
  await expect(page.getByText("Doit être après l'enlèvement")).toBeVisible();
  await choose(/^Créneau de livraison/, /soirée\.$/);
  await loseAnswers(page, `**/rides/${PREPAID_ARMCHAIR.rideId}/offers`);
  await getButton(page, 'Je livre').dblclick();
  await expect(page.getByText('La réservation a été effectuée 📦')).toBeVisible();
  expect(await marketplace.getRequests(OFFERS)).toHaveLength(1);
});

test('private carriers cannot offer on rides for professionals, nor can companies without documents', async ({
  page,
  browser,
  marketplace,
}) => {
  await open(page, marketplace, 'lea', '/ride/1004');
  await getButton(page, 'Me proposer').click();
  await expect(page.getByRole('dialog', { name: /réservée aux professionnels/ })).toBeVisible();

  const company = await openAnother(browser, marketplace, 'nora', '/ride/1004');
  await getButton(company, 'Discuter').click();
  await expect(getButton(company, 'Transmettre mes documents')).toBeDisabled();
  await getButton(company, 'Renseigner mon entreprise').click();
  await expect(company.getByRole('dialog')).toHaveCount(0);
  await expect(getButton(company, 'Discuter')).toBeHidden();
  await company.context().close();
});

test('an offer of a banned carrier cannot be booked, but the owner can contact carriers with a matching route', async ({
  page,
  marketplace,
}) => {
  await open(page, marketplace, 'sophie', `/conversation/${BOOKS.rideId}/5006`);
  await expect(page.getByText(/^Pour protéger votre paiement/)).toBeVisible();
  await expect(getButton(page, 'Réserver')).toHaveCount(0);

  await page.goto(`/ride-proposals-and-matching-routes/${BOOKS.rideId}/matchingRoutes`);
  await getButton(page, /^Karim B\./).click();
  await page.getByRole('textbox', { name: 'Votre message' }).fill('Bonjour Karim');
  await getButton(page, 'Envoyer').dblclick();
  await expect(getButton(page, 'Réserver')).toBeVisible();
  expect(await marketplace.getRequests(OFFERS)).toHaveLength(1);
});
