/*
 * Opens the rides of one saved route by its address and checks the ways back to the full search: 1
 * ride for the route, 320 without it. The last number in the address is the route's id. The tests
 * also cover an id without a route, a route that loads slowly, and an alert that is paused while
 * its rides are shown.
 */
import { expect, test } from './marketplace';
import { getCount, openSearch } from './rideSearch';

test('a link shows the rides along a saved route; the back button or a change of tab shows all rides again', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/rides-search/false/1');
  await expect(page.getByRole('heading', { name: 'Ajaccio - Marseille' })).toBeVisible();
  await expect(getCount(page)).toHaveText('1 annonces');
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(getCount(page)).toHaveText('320 annonces');

  // Opens the link a second time, because the back button above has already left the route.
  await page.goto('/rides-search/false/1');
  await expect(getCount(page)).toHaveText('1 annonces');
  await getCount(page).click();
  await page.getByRole('button', { name: /Marseille/ }).click();
  await expect(page).toHaveURL(/\/ride\//);
  await page.goBack();
  // Returning from a ride must keep the route. Only the change of tab that follows drops it.
  await expect(page.getByRole('heading', { name: 'Ajaccio - Marseille' })).toBeVisible();
  await page.getByRole('tab', { name: 'Trajets' }).click();
  await page.getByRole('tab', { name: 'Recherche' }).click();
  await expect(getCount(page)).toHaveText('320 annonces');

  await page.goto('/rides-search/false/99999');
  await page.getByRole('button', { name: 'Revenir en arrière' }).click();
  await expect(getCount(page)).toHaveText('320 annonces');
});

test('the list of a saved route opens expanded if it was left so, even if the route loads late', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await getCount(page).click();
  await expect(getCount(page)).toHaveAttribute('aria-expanded', 'true');
  // Seven delays, 25 ms apart, let the route arrive at different moments while the screen opens,
  // since a fault in the timing might show at only one of them.
  for (const delay of [200, 225, 250, 275, 300, 325, 350]) {
    await marketplace.control('POST', '/answers', {
      method: 'GET',
      path: '/api/v1/routes/1',
      times: 1,
      delay_ms: delay,
    });
    // Loads the whole page again, so the expanded state has to outlive the page.
    await page.goto('/rides-search/false/1');
    await expect(page.getByRole('heading', { name: 'Ajaccio - Marseille' })).toBeVisible();
    await expect(getCount(page)).toHaveAttribute('aria-expanded', 'true');
    // A trial run checks that the button is visible, stable and not covered, but doesn't press it.
    // A real press would collapse the list and spoil the next round.
    await getCount(page).click({ trial: true });
  }
});

test('pausing an alert while its rides are shown leads back to all rides', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/rides-search/false/1');
  await expect(getCount(page)).toHaveText('1 annonces');
  await page.getByRole('button', { name: 'Que souhaitez-vous faire ?' }).click();
  await page.getByRole('button', { name: 'Mettre en pause' }).click();
  await expect(page.getByText(/^Votre alerte a été mise en pause/)).toBeVisible();
  await expect(getCount(page)).toHaveText('320 annonces');
});
