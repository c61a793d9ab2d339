/*
 * Presses the quick filters one after the other and checks, for the filters that narrow the
 * search, the body of the last search. The filters build on one page without a reload, so "Voir
 * tout" at the end has to undo what the earlier presses left behind.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';
import { getCount, getSearches, openSearch } from './rideSearch';

/**
 * Serves both as the browser's position and as the expected start of the search.
 */
const LYON = { latitude: 45.764, longitude: 4.8357 };

const getQuickFilter = (page: Page, name: string) => page.getByRole('radio', { name });

test('quick filters limit the search, and "Voir tout" restores the search before them', async ({
  page,
  marketplace,
}) => {
  // Granted before the app opens, so that "Autour de moi" finds a position at its first press.
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation(LYON);
  await openSearch(page, marketplace);
  const getLastSearch = async () => (await getSearches(marketplace)).at(-1);

  await getQuickFilter(page, 'Urgentes').click();
  await expect(getCount(page)).toHaveText('4 annonces');
  expect(await getLastSearch()).toMatchObject({ is_urgent: true });

  await getQuickFilter(page, 'Autour de moi').click();
  await expect(page.getByRole('button', { name: 'Autour de Position actuelle' })).toBeVisible();
  await expect(getCount(page)).toHaveText('32 annonces');
  const { latitude: lat, longitude: lng } = LYON;
  expect(await getLastSearch()).toMatchObject({ start_waypoint: { lat, lng }, ray: 100 });

  await getQuickFilter(page, 'Sur mes trajets').click();
  const routes = page.getByRole('dialog', { name: /^Visualisez les annonces/ });
  // Waits until the preselected routes have loaded. A press before that could be overwritten.
  await expect(routes.getByRole('checkbox', { checked: true })).not.toHaveCount(0);
  await routes.getByRole('checkbox', { name: /^Ajaccio - Marseille/ }).click();
  await routes.getByRole('button', { name: 'Appliquer' }).click();
  await expect(getQuickFilter(page, 'Sur mes trajets')).toBeChecked();
  // Route 1, Ajaccio - Marseille, was unticked above, so 2 to 10 remain. Polling is needed because
  // the checked filter doesn't prove that the search was sent.
  await expect.poll(getLastSearch).toMatchObject({ routes_ids: [2, 3, 4, 5, 6, 7, 8, 9, 10] });

  await getQuickFilter(page, 'Voir tout').click();
  await expect(getCount(page)).toHaveText('320 annonces');
  await expect(page.getByRole('button', { name: /^Rechercher une ville/ })).toBeVisible();
});
