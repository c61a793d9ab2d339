import { ARMCHAIR } from '../src/testing/seed';
import { expect, test } from './marketplace';

test('profiles open from a ride and from a review, and the back button returns to the one before', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'lea@velmaro.test');
  await page.goto(`/ride/${ARMCHAIR.rideId}`);
  // Earlier screens stay mounted, so count only visible ratings.
  const ratings = page.getByText(/\d \/ 5$/).filter({ visible: true });
  await page.getByRole('button', { name: /Sophie M\./ }).click();
  await expect(page.getByRole('heading', { name: 'Profil public' })).toBeVisible();
  await expect(page.getByRole('heading', { name: '6 colis en attente de transporteur' })).toBeVisible();
  await page.getByRole('button', { name: 'Voir toutes les annonces' }).click();
  await expect(page.getByRole('heading', { name: 'Toutes les annonces de Sophie' })).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'Karim B.' }).click();
  await expect(page.getByText('4.5/5 - 4 avis')).toBeVisible();
  await expect(ratings).toHaveCount(3);
  await expect(page.getByRole('heading', { name: '14 trajets planifiés' })).toBeVisible();
  await page.getByRole('button', { name: 'Voir tous les avis' }).click();
  await expect(page.getByRole('heading', { name: 'Tous les avis de Karim' })).toBeVisible();
  await expect(ratings).toHaveCount(4);
  await page.goBack();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Karim B.' })).toBeVisible();
});

test('a profile that fails to load shows an error and can be loaded again', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'lea@velmaro.test');
  await page.goto(`/ride/${ARMCHAIR.rideId}`);
  await marketplace.control('POST', '/answers', {
    path: '/search/rides/_search',
    times: 9,
    status: 500,
    body: {},
  });
  await page.getByRole('button', { name: /Sophie M\./ }).click();
  const tryAgain = page.getByRole('button', { name: 'Réessayer' });
  await expect(tryAgain).toBeVisible();
  await marketplace.control('DELETE', '/answers');
  await tryAgain.click();
  await expect(page.getByRole('heading', { name: '6 colis en attente de transporteur' })).toBeVisible();
});
