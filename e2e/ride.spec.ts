import type { Page } from '@playwright/test';
import { ARMCHAIR, GUITAR } from '../src/testing/seed';
import { expect, type Marketplace, test } from './marketplace';
import { getCount, openSearch } from './rideSearch';

async function openRide(page: Page, marketplace: Marketplace, email: string, { rideId }: typeof ARMCHAIR) {
  await marketplace.signIn(page, `${email}@velmaro.test`);
  await page.goto(`/ride/${rideId}`);
  await expect(page.getByText(`Réf. ${rideId}`)).toBeVisible();
}

test('a ride opened from the list renders from the cache before the server has answered', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await getCount(page).click();
  await marketplace.control('POST', '/answers', {
    method: 'GET',
    path: `/api/v1/rides/${ARMCHAIR.rideId}`,
    times: 1,
    delay_ms: 30_000,
  });
  await page.getByRole('button', { name: /^Fauteuil en cuir/ }).click();
  await expect(page.getByRole('heading', { name: 'Fauteuil en cuir' })).toBeVisible();
  await expect(page.getByText('Le fauteuil passe les portes sans être démonté.')).toBeVisible();
});

test('the owner, the booked carrier and a visitor see different prices, addresses and phone numbers', async ({
  page,
  browser,
  marketplace,
}) => {
  await openRide(page, marketplace, 'sophie', GUITAR);
  await expect(page.getByText('Sophie Martin (vous)')).toBeVisible();
  await expect(page.getByText('Prix de livraison50€')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Appeler/ })).toHaveCount(1);

  const visit = async (email: string) => {
    const context = await browser.newContext({ baseURL: marketplace.url });
    const other = await context.newPage();
    await openRide(other, marketplace, email, GUITAR);
    return other;
  };
  const carrier = await visit('karim');
  await expect(carrier.getByText('41 Rue de la République')).toBeVisible();
  await expect(carrier.getByRole('button', { name: /^Appeler/ })).toHaveCount(2);
  await expect(carrier.getByText('Prix de livraison45€')).toBeVisible();

  const visitor = await visit('lea');
  await expect(visitor.getByText('75001 Paris')).toBeVisible();
  await expect(visitor.getByText('Téléphone : 06 xx xx xx xx')).toBeVisible();
  await expect(visitor.getByText('41 Rue de la République')).toBeHidden();
  await Promise.all([carrier.context().close(), visitor.context().close()]);
});

test('a sheet stays open while its ride is refetched, also when this fails', async ({
  page,
  marketplace,
}) => {
  await openRide(page, marketplace, 'sophie', GUITAR);
  await page.getByRole('button', { name: /^Prix de livraison/ }).click();
  const sheet = page.getByRole('dialog', { name: 'Détails du prix' });
  await expect(sheet.getByText('Frais Velmaro : 5 €')).toBeVisible();

  await marketplace.control('PATCH', `/rides/${GUITAR.rideId}`, { delivery_state: 'picked_up' });
  await expect(page.getByText('Enlevé', { exact: true })).toBeVisible();

  await marketplace.control('POST', '/answers', {
    method: 'GET',
    path: `/api/v1/rides/${GUITAR.rideId}`,
    times: 1,
    status: 403,
    body: { error: 'Non' },
  });
  const getReads = async () => (await marketplace.getRequests(`/api/v1/rides/${GUITAR.rideId}`)).length;
  const reads = await getReads();
  await marketplace.control('POST', '/events', {
    email: 'sophie@velmaro.test',
    event: 'ride-state-changed',
    payload: { id: 1010 },
  });
  await expect.poll(getReads).toBeGreaterThan(reads);
  await expect(sheet).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(page.getByText('Réf. 1010')).toBeVisible();
});

test('a ride opens although its matching routes fail to load; an unknown ride shows an error and a way back', async ({
  page,
  marketplace,
}) => {
  await marketplace.control('POST', '/answers', {
    method: 'GET',
    path: '/api/v1/rides/*/matching_routes',
    times: 10,
    status: 500,
    body: { error: 'Non' },
  });
  await openRide(page, marketplace, 'sophie', ARMCHAIR);
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(page.getByRole('tab', { name: 'Annonces' })).toHaveAttribute('aria-selected', 'true');

  for (const path of ['/ride/99999', '/ride/canape']) {
    await page.goto(path);
    await expect(page.getByRole('heading', { name: 'Oups !' })).toBeVisible();
  }
  await page.getByRole('button', { name: 'Revenir en arrière' }).click();
  await expect(page.getByRole('tab', { name: 'Annonces' })).toBeVisible();
});

test('a press on the fourth photo opens the slide show at that photo', async ({ page, marketplace }) => {
  await openRide(page, marketplace, 'lea', ARMCHAIR);
  await page.getByRole('button', { name: 'Photo 4 / 5' }).click();
  await expect(page.getByRole('img', { name: '4 / 5', exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Réf. 1001')).toBeVisible();
});

test('if the browser cannot share, the link to the ride is copied', async ({
  page,
  context,
  marketplace,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'], { origin: marketplace.url });
  await openRide(page, marketplace, 'lea', ARMCHAIR);
  await page.getByRole('button', { name: 'Partager' }).click();
  await expect(page.getByText('Lien copié')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(
    /\/ride-public\/fauteuil-en-cuir-paris-lyon-1001\?utm_source=\w+&utm_medium=referral$/,
  );
});

test('the itinerary opens in an external map during a delivery, and before it in the app’s own map', async ({
  page,
  context,
  marketplace,
}) => {
  await context.route('https://www.google.com/**', (route) => route.fulfill({ body: 'Maps' }));
  await openRide(page, marketplace, 'karim', GUITAR);
  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: "Voir l'itinéraire" }).click();
  expect(decodeURIComponent((await opened).url())).toContain('origin=41 Rue de la République 75001 Paris');

  await page.goto(`/ride/${ARMCHAIR.rideId}`);
  await page.getByRole('button', { name: "Voir l'itinéraire" }).click();
  await expect(page.getByRole('region', { name: 'Carte' })).toBeVisible();
});
