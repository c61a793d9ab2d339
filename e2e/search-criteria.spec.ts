import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';
import { choosePlace, getCount, getSearches, openCriteria, openSearch } from './rideSearch';

const PARIS = { lat: 48.8566, lng: 2.3522 };
const LYON = { lat: 45.764, lng: 4.8357 };

test('chosen criteria are sent and show in the header, and the list has the announced number of rides', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  const getLastSearch = async () => (await getSearches(marketplace)).at(-1);

  await openCriteria(page);
  await choosePlace(page, 'Lieu de départ', 'Paris');
  await choosePlace(page, 'Lieu d’arrivée', 'Lyon');
  await page.getByRole('slider', { name: 'Distance en kilomètres' }).fill('100');
  await expect(page.getByText('Détour possible de 100 km')).toBeVisible();
  await apply(page, 'Paris, France → Lyon, France');
  expect(await getLastSearch()).toMatchObject({ start_waypoint: PARIS, end_waypoint: LYON, ray: 100 });

  await openCriteria(page);
  // An empty stop must not block the search once "Autour de" has hidden it.
  await page.getByRole('button', { name: 'Ajouter une étape' }).click();
  await page.getByRole('radio', { name: 'Autour de' }).click();
  await choosePlace(page, 'Ville ou adresse', 'Lyon');
  await apply(page, 'Autour de Lyon, France');
  expect(await getLastSearch()).toMatchObject({ start_waypoint: LYON, end_waypoint: LYON, ray: 100 });

  await openCriteria(page);
  await page.getByRole('radio', { name: 'Sur un trajet' }).click();
  await choosePlace(page, 'Lieu de départ', 'Paris');
  for (const [index, town] of ['Troyes', 'Dijon', 'Besançon', 'Annecy', 'Chambéry'].entries()) {
    await page.getByRole('button', { name: 'Ajouter une étape' }).click();
    await choosePlace(page, `Étape ${index + 1}`, town);
  }
  await expect(page.getByRole('button', { name: 'Ajouter une étape' })).toBeHidden();
  await apply(page, 'Paris, France → Lyon, France');
  expect((await getLastSearch())?.waypoints).toHaveLength(5);

  await openCriteria(page);
  await page.getByRole('button', { name: 'Réinitialiser' }).click();
  await expect(page.getByRole('button', { name: /^Rechercher une ville/ })).toBeVisible();
  await expect(getCount(page)).toHaveText('320 annonces');
});

test('a late answer to earlier criteria does not replace the number of rides for the current ones', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await openCriteria(page);
  await page.getByRole('radio', { name: 'Autour de' }).click();
  await choosePlace(page, 'Ville ou adresse', 'Ajaccio');
  const number = page.getByRole('button', { name: 'Voir 1 annonce' });
  await expect(number).toBeVisible();

  await marketplace.control('POST', '/answers', {
    method: 'POST',
    path: '/api/v1/rides/search',
    times: 1,
    delay_ms: 700,
  });
  const lateAnswer = page.waitForResponse('**/rides/search');
  const radius = page.getByRole('slider', { name: 'Distance en kilomètres' });
  await radius.fill('300');
  await expect(number).toBeHidden();
  await radius.fill('100');
  await expect(number).toBeVisible();
  await (await lateAnswer).finished();
  await expect(number).toBeVisible();
});

test('empty stops show an error only when the criteria are applied', async ({ page, marketplace }) => {
  await openSearch(page, marketplace);
  await openCriteria(page);
  await page.getByRole('button', { name: 'Ajouter une étape' }).click();
  await page.getByRole('button', { name: 'Ajouter une étape' }).click();
  await expect(page.getByRole('button', { name: 'Étape 2 :' })).toBeVisible();
  await expect(page.getByText('Ce champ est requis')).toHaveCount(0);
  await page.getByRole('button', { name: '0 annonce' }).click();
  await expect(page.getByText('Ce champ est requis')).toHaveCount(2);
});

test('new criteria scroll the list to its top', async ({ page, marketplace }) => {
  await openSearch(page, marketplace);
  await getCount(page).click();
  await page.getByRole('button', { name: /^Fauteuil en cuir/ }).hover();
  await page.mouse.wheel(0, 2000);
  await expect(getCount(page)).not.toBeInViewport();

  await openCriteria(page);
  await page.getByRole('radio', { name: 'Autour de' }).click();
  await choosePlace(page, 'Ville ou adresse', 'Paris');
  await page.getByRole('button', { name: /^Voir/ }).click();
  await expect(getCount(page)).toBeInViewport();
});

test('a double press on each button of the search does the same as a single one', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await page.getByRole('button', { name: /^Rechercher une ville/ }).dblclick();
  await page.getByRole('button', { name: 'Lieu de départ :' }).dblclick();
  await page.getByRole('textbox', { name: 'Saisissez une adresse' }).fill('Lyon');
  await page.getByRole('button', { name: 'Lyon, France' }).dblclick();
  await expect(page.getByRole('heading', { name: 'Ma recherche' })).toBeVisible();
  await page.getByRole('button', { name: /^Voir/ }).dblclick();
  await expect(page.getByRole('tab', { name: 'Recherche' })).toHaveAttribute('aria-selected', 'true');
  await expect(getCount(page)).toBeVisible();
});

test('search criteria can be chosen with the keyboard alone, and the focus returns to each opened field', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  const summary = page.getByRole('button', { name: /^Rechercher une ville/ });
  await summary.press('Enter');
  const field = page.getByRole('button', { name: 'Lieu de départ :' });
  await field.press('Enter');
  await expect(page.getByRole('textbox', { name: 'Saisissez une adresse' })).toBeFocused();
  await page.keyboard.type('Paris');
  await page.getByRole('button', { name: 'Paris, France' }).press('Enter');
  await expect(field).toBeFocused();

  await field.press('Enter');
  await page.keyboard.press('Escape');
  await expect(field).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(summary).toBeFocused();
});

/** Applies the criteria, and asserts that the header shows them and the list the announced number of rides. */
async function apply(page: Page, summary: string) {
  const button = page.getByRole('button', { name: /^Voir les \d+ annonces$/ });
  const [count] = (await button.innerText()).match(/\d+/) ?? [];
  await button.click();
  await expect(page.getByRole('button', { name: summary, exact: true })).toBeVisible();
  await expect(getCount(page)).toHaveText(`${count} annonces`);
}
