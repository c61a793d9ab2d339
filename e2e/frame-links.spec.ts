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

test('a link to a saved route opens the search along it, also after a reload', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/my-account/my-routes/route/1/rides');
  const title = page.getByRole('heading', { name: /Ajaccio.*Marseille/ });
  await expect(title).toBeVisible();
  await page.reload();
  await expect(title).toBeVisible();
});

test('after a link has opened a screen in a tab, a press on the tab shows its first screen', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/my-account/my-profile/informations');
  await expect(findScreen(page, 'Infos')).toBeVisible();
  await page.getByRole('tab', { name: 'Menu' }).click();
  await expect(page.getByRole('button', { name: 'Déconnexion' })).toBeVisible();
});

test('a link that is unknown or not for this user opens the first tab', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  for (const path of ['/my-account/my-holidays', '/ride/search', '/sign-in']) {
    await page.goto(path);
    await expect(findScreen(page, 'UserRelatedRides')).toBeVisible();
  }
});

test('a link to a ride without a valid id shows an error and a way back', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/ride/canape');
  await expect(page.getByRole('heading', { name: 'Oups !' })).toBeVisible();
  await page.getByRole('button', { name: 'Revenir en arrière' }).click();
  await expect(findScreen(page, 'RidesSearch')).toBeVisible();
});

test('without a session, links open the sign-in screen, except the one to a new password', async ({
  page,
}) => {
  await page.goto('/my-account/my-rides/ride/colis-4512');
  await expect(page.getByRole('button', { name: 'Connexion' })).toBeVisible();
  await page.goto('/password/new?reset_password_token=secret');
  await expect(page).toHaveURL(/\/reset-password$/);
});

test('on a tablet, a link to a conversation opens it in the tab of conversations', async ({
  page,
  marketplace,
}) => {
  await page.setViewportSize({ width: 1024, height: 768 });
  await page.addInitScript(() => localStorage.setItem('operating-system', 'ios'));
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/my-account/my-deliveries/ride/guitare-folk-1010/conversations/5008');
  await expect(findScreen(page, 'Conversation')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Messagerie', selected: true })).toBeVisible();
});
