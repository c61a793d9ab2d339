/*
 * Covers how a place is chosen for a search: by typing, from recent choices or from the browser's
 * position. The tests open the criteria, work in the field for an address, and check the visible
 * suggestions as well as the requests that reached the geocoding path. Those requests are counted
 * over a whole test, so a step added before a count changes the expected number.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';
import { choosePlace, getSearches, openCriteria, openSearch } from './rideSearch';

const getInput = (page: Page) => page.getByRole('textbox', { name: 'Saisissez une adresse' });
const getPosition = (page: Page) => page.getByRole('button', { name: 'Position actuelle' });

test('the search for places is debounced: typing sends one request for each pause', async ({
  page,
  marketplace,
}) => {
  // Init scripts run before the page's own scripts, so the value is already stored when the app
  // starts.
  await page.addInitScript(() => localStorage.setItem('waiting-time-factor', '1'));
  await openSearch(page, marketplace);
  await openCriteria(page);
  await page.getByRole('button', { name: 'Lieu de départ :' }).click();
  await expect(getInput(page)).toBeFocused();

  // Five letters 30 ms apart take about 150 ms and must count as one burst.
  await page.keyboard.type('besan', { delay: 30 });
  await expect(page.getByRole('button', { name: 'Besançon, France' })).toBeVisible();
  // The field now holds "besanzzz", which matches no place. This second burst accounts for the
  // second request below.
  await page.keyboard.type('zzz', { delay: 30 });
  await expect(page.getByText("Il n'y a pas de résultat.")).toBeVisible();
  expect(await marketplace.getRequests('/geocoding/v5/mapbox.places/*')).toHaveLength(2);

  await page.getByRole('button', { name: 'Effacer' }).click();
  await expect(getPosition(page)).toBeVisible();
  // The focus must return to the field, because the test goes on typing without clicking into it.
  await expect(getInput(page)).toBeFocused();

  // Earlier results must not show for a new text.
  await page.keyboard.type('lyon', { delay: 30 });
  await expect(page.getByRole('button', { name: 'Lyon, France' })).toBeVisible();
  await page.getByRole('button', { name: 'Effacer' }).click();
  await page.keyboard.type('p');
  // The position is offered only for an empty field. Once it is gone, the app has taken in the
  // "p", and the next check really concerns the new text.
  await expect(getPosition(page)).toBeHidden();
  await expect(page.getByRole('button', { name: 'Lyon, France' })).toHaveCount(0);
});

test('an empty search for places offers the recently chosen ones', async ({ page, marketplace }) => {
  await openSearch(page, marketplace);
  await openCriteria(page);
  await choosePlace(page, 'Lieu de départ', 'Paris');
  await choosePlace(page, 'Lieu d’arrivée', 'Lyon');

  // After the swap, Lyon is the departure, so the field opened next has Lyon as its current
  // choice.
  await page.getByRole('button', { name: 'Inverser le départ et l’arrivée' }).click();
  await page.getByRole('button', { name: 'Lieu de départ : Lyon, France' }).click();
  await expect(page.getByRole('button', { name: 'Lyon, France' })).toHaveAttribute('aria-current', 'true');
  await page.getByRole('button', { name: 'Effacer' }).click();
  await expect(page.getByRole('heading', { name: 'Recherches récentes' })).toBeVisible();
  // A list of texts checks number and order as well: the place chosen last comes first, and
  // swapping the two has not changed that.
  await expect(page.getByRole('button', { name: ', France' })).toHaveText(['Lyon, France', 'Paris, France']);
  await page.getByRole('button', { name: 'Paris, France' }).click();
  await expect(page.getByRole('button', { name: 'Lieu de départ : Paris, France' })).toBeVisible();
});

test('the current position can be searched once the user has granted access to it', async ({
  page,
  marketplace,
}) => {
  const context = page.context();
  await openSearch(page, marketplace);
  await openCriteria(page);
  await page.getByRole('radio', { name: 'Autour de' }).click();
  await page.getByRole('button', { name: 'Ville ou adresse :' }).click();

  // The browser denies access at the first press and remembers it. Further presses explain how to allow it.
  await getPosition(page).click();
  // Waits until the button can be used again, so that the second press is not lost.
  await expect(getPosition(page)).toBeEnabled();
  const alert = page.waitForEvent('dialog');
  // Not awaited, because an open dialog blocks the page and the click could not finish before the
  // dialog is accepted. The listener above must exist before the press.
  void getPosition(page).click();
  expect((await alert).message()).toContain('veuillez autoriser la localisation');
  await (await alert).accept();

  await context.grantPermissions(['geolocation']);
  // Access is granted now, but the browser can't determine a position. This must lead to a message
  // on the page instead of the dialog about permissions.
  await context.setGeolocation(null);
  await getPosition(page).click();
  await expect(page.getByText('Impossible de trouver votre position')).toBeVisible();

  await context.setGeolocation({ latitude: 43.3, longitude: 5.37 });
  await getPosition(page).click();
  await expect(page.getByText('Impossible de trouver votre position')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Ville ou adresse : Position actuelle' })).toBeVisible();
  await page.getByRole('button', { name: /^Voir les/ }).click();
  const summary = page.getByRole('button', { name: 'Autour de Position actuelle' });
  await expect(summary).toBeVisible();
  // The search must carry these coordinates, not the 43.3 and 5.37 that the browser reports.
  const marseille = { lat: 43.2965, lng: 5.3698 };
  expect((await getSearches(marketplace)).at(-1)).toMatchObject({ start_waypoint: marseille });

  // "Position actuelle" fills the field, but must not be searched as an address.
  await summary.click();
  await page.getByRole('button', { name: 'Ville ou adresse : Position actuelle' }).click();
  await expect(getInput(page)).toHaveValue('Position actuelle');
  await expect(getInput(page)).toBeFocused();
  // Opening the field again with its label filled in must add no request to the one made before.
  expect(await marketplace.getRequests('/geocoding/v5/mapbox.places/*')).toHaveLength(1);
});
