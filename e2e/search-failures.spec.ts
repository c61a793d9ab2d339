import { expect, test } from './marketplace';
import { getCount, getSearches, openCriteria, openSearch } from './rideSearch';

const SEARCH = { method: 'POST', path: '/api/v1/rides/search' };

test('a failed search shows an error and can be repeated', async ({ page, marketplace }) => {
  await marketplace.control('POST', '/answers', { ...SEARCH, times: 50, drop: true });
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/');
  // Wait until the app has stopped searching. It searches at the start, and on a slow machine once more when the tab
  // renders.
  let searches: number;
  await expect(async () => {
    const earlierSearches = searches;
    searches = (await getSearches(marketplace)).length;
    expect(searches).toBe(earlierSearches);
  }).toPass({ intervals: [1000] });
  await expect(page.getByRole('alert')).toContainText("Une erreur s'est produite");
  await expect(page.getByText(/annonce|résultat/)).toBeHidden();

  await marketplace.control('DELETE', '/answers');
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(getCount(page)).toHaveText('320 annonces');
});

test('a failed refresh shows an error and keeps the number of rides', async ({ page, marketplace }) => {
  await openSearch(page, marketplace);
  await marketplace.control('POST', '/answers', { ...SEARCH, times: 50, status: 503 });
  await page.getByRole('button', { name: 'Actualiser' }).click();
  // `first`, because the map may show the same error if its rides have not loaded yet.
  await expect(page.getByText("Une erreur s'est produite").first()).toBeVisible();
  await expect(getCount(page)).toHaveText('320 annonces');
});

test('if the next page of the list fails to load, an error shows and the loaded rides stay', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await marketplace.control('POST', '/answers', {
    ...SEARCH,
    times: 50,
    status: 422,
    body: { error: 'Cette action n’est plus possible.' },
  });
  await getCount(page).click();
  const lastCard = page.getByRole('button', { name: /À livrer/ }).last();
  await page.mouse.move(195, 500);
  const failure = page.getByRole('dialog').getByText('Cette action n’est plus possible.');
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(failure).toBeInViewport({ timeout: 100 });
  }).toPass();
  await expect(lastCard).toBeVisible();

  await marketplace.control('DELETE', '/answers');
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(failure).toBeHidden();
});

test('a failed search for places keeps the typed text, and a failed search for rides the chosen place', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await openCriteria(page);
  await page.getByRole('button', { name: 'Lieu de départ :' }).click();
  await marketplace.control('POST', '/answers', {
    method: 'GET',
    path: '/geocoding/v5/mapbox.places/*',
    times: 50,
    status: 503,
  });
  const input = page.getByRole('textbox', { name: 'Saisissez une adresse' });
  await input.fill('Paris');
  await expect(page.getByRole('alert')).toContainText("Une erreur s'est produite");
  await expect(input).toHaveValue('Paris');
  await marketplace.control('DELETE', '/answers');
  await marketplace.control('POST', '/answers', { ...SEARCH, times: 50, status: 503 });
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await page.getByRole('button', { name: 'Paris, France' }).click();

  await expect(page.getByRole('alert')).toContainText("Une erreur s'est produite");
  await expect(page.getByRole('button', { name: 'Lieu de départ : Paris, France' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Appliquer' })).toBeVisible();
  await marketplace.control('DELETE', '/answers');
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(page.getByRole('button', { name: /^Voir les \d+ annonces/ })).toBeVisible();
});
