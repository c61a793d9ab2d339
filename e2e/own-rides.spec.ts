import type { Page } from '@playwright/test';
import { GUITAR } from '../src/testing/seed';
import { expect, test } from './marketplace';

const PATH = '/user-related-rides/all-all';

test('a sender can filter rides by text and state, and the numbers beside the states follow the text', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto(PATH);
  await expect(page.getByRole('radio')).toHaveText([
    'Voir tout - 14',
    'Planifiées - 3',
    'En attente de transporteur - 7',
    'Terminées - 3',
  ]);
  await page.getByRole('radio', { name: 'Planifiées' }).click();
  await expect(page.getByRole('article')).toHaveText([/^À enlever.*Guitare/, /Étagère/, /Poussette/]);

  // The filters stay on screen after a failed request.
  await marketplace.control('POST', '/answers', {
    path: '/api/v1/rides/mine',
    status: 422,
    body: { error: 'La liste est en pause.' },
  });
  await page.getByRole('searchbox').fill('guitare');
  await expect(page.getByText('La liste est en pause.')).toBeVisible();
  await expect(page.getByRole('searchbox')).toHaveValue('guitare');
  await expect(page.getByRole('radio', { checked: true })).toHaveText('Planifiées - 1');
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(page.getByRole('article')).toHaveText([/Guitare/]);

  await page.getByRole('searchbox').fill('rien de tel');
  await expect(page.getByText('Aucune annonce ne correspond à votre recherche.')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Voir tout' })).toHaveText('Voir tout - 0');
});

test('a card opens its ride by click and key, but its buttons do not', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto(PATH);
  const card = getCard(page, 'Vélo de ville');
  const ride = page.getByRole('heading', { name: 'Vélo de ville' });

  await card.getByText('Lyon (69001)').click();
  await expect(ride).toBeVisible();
  await page.goBack();
  await card.getByRole('button', { name: 'Vélo de ville' }).press('Enter');
  await expect(ride).toBeVisible();
  await page.goBack();

  await card.getByRole('button', { name: 'Voir la discussion (1)' }).click();
  await expect(page).toHaveURL(/\/ride-proposals-and-matching-routes\/.*1002\/proposals$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/user-related-rides\//);
  expect(await page.locator('button button, [role=button] [role=button]').count()).toBe(0);
});

test('a carrier’s deliveries show the owner’s phone number only while the delivery is in progress', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  // The path has a filter for senders ("finished") and one for carriers ("inProgress").
  await page.goto('/user-related-rides/finished-inProgress');
  await expect(page.getByRole('radio', { checked: true })).toHaveText('Planifiées - 3');
  await expect(getCard(page, 'Guitare folk')).toContainText('Sophie Martin+33 6 00 00 00 01');
  await expect(getCard(page, 'Barbecue')).toContainText('06 xx xx xx xx');

  await getCard(page, 'Barbecue').getByRole('button', { name: 'Voir la discussion' }).click();
  await expect(page).toHaveURL(/\/conversation\/.*1042\//);
});

test('a pickup can be confirmed on the card: a refusal shows, and a double press sends one request', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto(PATH);
  const card = getCard(page, 'Guitare folk');
  const path = `/api/v1/rides/${GUITAR.rideId}/offers/*/deliveries/pick_up`;
  await marketplace.control('POST', '/answers', { path, status: 422, body: { error: 'Trop tôt.' } });
  await card.getByRole('button', { name: 'Confirmer la collecte' }).click();
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Confirmer la prise en charge' });
  await confirm.click();
  await expect(page.getByText('Trop tôt.')).toBeVisible();

  await confirm.dblclick();
  await expect(card).toContainText('Enlevé');
  await expect(card.getByRole('button', { name: 'Confirmer la livraison' })).toBeVisible();
  await expect(page).toHaveURL(/\/user-related-rides\//);
  expect(await marketplace.getRequests(path)).toHaveLength(2);
});

test('scrolling loads all pages of a list and then shows no loading indicator', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'gaston@velmaro.test');
  await page.goto(PATH);
  await expect(page.getByRole('article').first()).toBeVisible();
  await page.mouse.move(195, 500);
  const getPages = async () =>
    new Set((await marketplace.getRequests('/api/v1/rides/mine')).map(({ query }) => query.page));
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect((await getPages()).size).toBe(3);
  }).toPass();
  await page.mouse.wheel(0, 20_000);
  await expect(page.getByLabel('Chargement')).toBeHidden();
});

function getCard(page: Page, title: string) {
  return page.getByRole('article').filter({ has: page.getByRole('button', { name: title }) });
}
