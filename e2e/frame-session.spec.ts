import type { Page } from '@playwright/test';
import { expect, PASSWORD, test, type Marketplace } from './marketplace';
import { findScreen } from './screens';

const ban = (marketplace: Marketplace, email: string) =>
  marketplace.control('PATCH', `/users/${email}`, { banned: true, keep_sessions: true });

async function signInByHand(page: Page, email: string) {
  await page.getByLabel('Adresse e-mail').fill(email);
  await page.getByRole('textbox', { name: 'Mot de passe' }).fill(PASSWORD);
  await page.getByRole('button', { name: 'Connexion' }).click();
}

/** Repeats the ban until the page signs out, because the page may not be connected to the realtime channel yet. */
async function expectSignedOutByBan(page: Page, marketplace: Marketplace, email: string) {
  await expect(async () => {
    await ban(marketplace, email);
    await expect(page.getByRole('button', { name: 'Connexion' })).toBeVisible({ timeout: 500 });
  }).toPass();
}

test('a ban signs the user out at once and deletes their data from the device, also after a second sign-in', async ({
  page,
  marketplace,
}) => {
  await page.goto('/');
  await signInByHand(page, 'karim@velmaro.test');
  await page.getByRole('tab', { name: 'Trajets' }).click();
  await expectSignedOutByBan(page, marketplace, 'karim@velmaro.test');

  await expect(page).toHaveURL(/\/sign-in$/);
  await expect(page.getByRole('tab', { includeHidden: true })).toHaveCount(0);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('karim');
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Connexion' })).toBeVisible();

  await signInByHand(page, 'sophie@velmaro.test');
  await expect(findScreen(page, 'UserRelatedRides')).toBeVisible();
  await expectSignedOutByBan(page, marketplace, 'sophie@velmaro.test');
  const reports = await page.evaluate(() => window.analyticsReports ?? []);
  expect(reports.filter(({ event }) => event === 'logout')).toHaveLength(2);
});

test('the device registers for push messages once per user, and unregisters at sign-out', async ({
  page,
  marketplace,
}) => {
  const requests = async () => {
    const log = await marketplace.getRequests('/api/v1/auth/push_token');
    return log.map(({ method, body }) => [method, body]);
  };
  const expo_token = { token: '•••', platform: 'Android', device_name: 'browser' };

  await page.addInitScript(() => localStorage.setItem('push-token', 'phone-1'));
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/');
  await expect.poll(requests).toEqual([['POST', { expo_token }]]);
  // Before the reload, wait until the page has received the answer and stored the registration.
  const readStorage = () => page.evaluate(() => JSON.stringify(localStorage));
  await expect.poll(readStorage).toContain('push-notifications-registration');
  await page.reload();
  await expect(findScreen(page, 'RidesSearch')).toBeVisible();

  await expectSignedOutByBan(page, marketplace, 'karim@velmaro.test');
  await expect.poll(requests).toEqual([
    ['POST', { expo_token }],
    ['DELETE', { expo_token: { token: '•••' } }],
  ]);
});
