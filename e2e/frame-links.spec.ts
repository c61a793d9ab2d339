import { expect, test } from './marketplace';
import { findScreen } from './screens';

for (const [path, name] of [
  ['/my-account/my-rides/ride/guitare-folk-1010/offers/route', 'RideProposalsAndMatchingRoutes'],
  ['/my-account/my-deliveries/ride/guitare-folk-1010/conversations/5008', 'Conversation'],
  ['/my-account/my-routes/all', 'Routes'],
  ['/my-account/my-rides/removed?page=2', 'UserRelatedRides'],
  ['/my-account/my-profile/informations', 'Infos'],
  ['/my-account/my-payments', 'Transactions'],
  ['/ride/search?from=Lyon', 'RidesSearch'],
] as const) {
  test(`${path} opens ${name}, also after a reload`, async ({ page, marketplace }) => {
    await marketplace.signIn(page, 'karim@velmaro.test');
    await page.goto(path);
    await expect(findScreen(page, name)).toBeVisible();
    await page.reload();
    await expect(findScreen(page, name)).toBeVisible();
  });
}

test('a saved route opens the search along it, also after a reload', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/my-account/my-routes/route/1/rides');
  const title = page.getByRole('heading', { name: /Ajaccio.*Marseille/ });
  await expect(title).toBeVisible();
  await page.reload();
  await expect(title).toBeVisible();
});

test('the first screen of a tab lies beneath what a link opens in it', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/my-account/my-profile/informations');
  await expect(findScreen(page, 'Infos')).toBeVisible();
  await page.getByRole('tab', { name: 'Menu' }).click();
  await expect(page.getByRole('button', { name: 'Déconnexion' })).toBeVisible();
});

test('a link that names nothing of ours, or nothing for this user, opens the usual screen', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  for (const path of ['/my-account/my-holidays', '/ride/search', '/sign-in']) {
    await page.goto(path);
    await expect(findScreen(page, 'UserRelatedRides')).toBeVisible();
  }
});

test('a link to a ride that cannot be read from it says so, and leads back', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/ride/canape');
  await expect(page.getByRole('heading', { name: 'Oups !' })).toBeVisible();
  await page.getByRole('button', { name: 'Revenir en arrière' }).click();
  await expect(findScreen(page, 'RidesSearch')).toBeVisible();
});

test('signed out, only the way to a new password opens', async ({ page }) => {
  await page.goto('/my-account/my-rides/ride/colis-4512');
  await expect(page.getByRole('button', { name: 'Connexion' })).toBeVisible();
  await page.goto('/password/new?reset_password_token=secret');
  await expect(page).toHaveURL(/\/reset-password$/);
});

test('a tablet shows conversations in their tab', async ({ page, marketplace }) => {
  await page.setViewportSize({ width: 1024, height: 768 });
  await page.addInitScript(() => localStorage.setItem('operating-system', 'ios'));
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/my-account/my-deliveries/ride/guitare-folk-1010/conversations/5008');
  await expect(findScreen(page, 'Conversation')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Messagerie', selected: true })).toBeVisible();
});
