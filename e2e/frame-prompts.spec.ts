import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';
import { findScreen } from './screens';

const HUGO = 'hugo@velmaro.test';

const terms = (page: Page) => page.getByRole('dialog', { name: 'Mise à jour de nos CGU' });
const customerRole = (page: Page) => page.getByRole('dialog', { name: 'Nouveau 🌟' });

/** Makes the server refuse the next change of an account. */
const refusal = (error: string) => ({ method: 'PUT', path: '/api/v1/auth', status: 422, body: { error } });

test('prompts ask for new terms, then for a role, which changes the tabs; after a refusal they stay open', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, HUGO);
  await page.goto('/');
  await expect(terms(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);

  const opened = page.waitForEvent('popup');
  await terms(page).getByRole('link', { name: 'Afficher les CGU' }).click();
  const website = await opened;
  await expect(website.getByText("Les conditions d'utilisation de Velmaro")).toBeVisible();
  await website.close();

  // Neither Escape nor a click outside closes the prompt.
  await page.keyboard.press('Escape');
  await page.mouse.click(100, 100);
  await marketplace.control('POST', '/answers', refusal('Les conditions ont changé.'));
  const accept = terms(page).getByRole('button', { name: 'OK pour moi' });
  await accept.click();
  await expect(terms(page).getByRole('alert')).toHaveText('Les conditions ont changé.');
  await expect(accept).toBeFocused();
  await accept.click();

  await expect(customerRole(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await marketplace.control('POST', '/answers', refusal('Ce rôle est complet.'));
  const send = customerRole(page).getByRole('button', { name: 'Expéditeur / destinataire' });
  await send.click();
  await expect(customerRole(page).getByRole('alert')).toHaveText('Ce rôle est complet.');
  await send.click();

  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Annonces', selected: true })).toBeVisible();
  await expect(findScreen(page, 'UserRelatedRides')).toBeVisible();

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Annonces', selected: true })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('terms that change while a user is signed in have to be accepted too', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/');
  await expect(findScreen(page, 'RidesSearch')).toBeVisible();
  await marketplace.control('PATCH', '/settings', { current_cgu_version: '9' });
  // Repeat the event, because the app may not be connected to the realtime channel yet.
  await expect(async () => {
    await marketplace.control('POST', '/events', { email: 'karim@velmaro.test', event: 'new-message' });
    await expect(terms(page)).toBeVisible({ timeout: 500 });
  }).toPass();
  const getBottom = async () => {
    const { y = 0, height = 0 } = (await terms(page).boundingBox()) ?? {};
    return Math.round(y + height);
  };
  await expect.poll(getBottom).toBe(page.viewportSize()?.height);

  await terms(page).getByRole('button', { name: 'OK pour moi' }).dblclick();
  await expect(terms(page)).toHaveCount(0);
  const log = await marketplace.getRequests('/api/v1/auth');
  expect(log.filter(({ method }) => method === 'PUT')).toHaveLength(1);
});

test('after the user has accepted new terms at start, the back button returns to the previous tab', async ({
  page,
  marketplace,
}) => {
  await marketplace.control('PATCH', '/settings', { current_cgu_version: '9' });
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/');
  await terms(page).getByRole('button', { name: 'OK pour moi' }).click();
  await page.getByRole('tab', { name: 'Menu' }).click();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Recherche', selected: true })).toBeVisible();
});
