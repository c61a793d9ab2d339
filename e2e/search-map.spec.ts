/*
 * Drives the map of the ride search by keyboard and compares what it shows with the searches that
 * the server received. Moving the map must start a search for the new region, while a look at a
 * ride or a group must leave both the region and the number of searches as they were. The view is
 * read from the MapLibre object attached to the map's element, the searches from the `marketplace`
 * fixture. Values taken before a step are compared after it, so the steps can't be reordered.
 */
import type { Page } from '@playwright/test';
import type { Map } from 'maplibre-gl';
import { expect, test } from './marketplace';
import { getSearches, openSearch } from './rideSearch';

// `includeHidden`, because an open sheet hides the map from screen readers.
const getMap = (page: Page) => page.getByRole('region', { name: 'Carte', includeHidden: true });
/**
 * Only names that end in a comma and a price match, such as "Commode, 54€". The buttons of groups,
 * which end in "de cette zone", don't.
 */
const getPins = (page: Page) => page.getByRole('button', { name: /, [\d.]+€$/ });

/**
 * Gives west, south, east and north as one flat list. Rounding to three decimals (47.21849 becomes
 * 47.218) keeps tiny differences after a map movement from failing the comparison.
 */
function getView(page: Page) {
  return getMap(page).evaluate((canvas) =>
    (canvas as unknown as { map: Map }).map
      .getBounds()
      .toArray()
      .flat()
      .map((degrees) => Number(degrees.toFixed(3))),
  );
}

/** The coordinates of the delivery pin that the map renders for the focused ride. */
function getDestination(page: Page) {
  return getMap(page).evaluate((canvas) => {
    const { map } = canvas as unknown as { map: Map };
    // Finds only what is drawn at this moment, so the result is undefined while no delivery pin is
    // on screen. Callers poll for that reason.
    const pins = map.queryRenderedFeatures({ layers: ['pickup_delivery_layer'] });
    const pin = pins.find(({ properties }) => String(properties.icon).startsWith('delivery'));
    return pin?.geometry.type === 'Point'
      ? pin.geometry.coordinates.map((degrees) => degrees.toFixed(1))
      : undefined;
  });
}

/**
 * Undefined means either that there was no search yet or that the last one had no bounds.
 */
async function getLastBounds(marketplace: Parameters<typeof getSearches>[0]) {
  return (await getSearches(marketplace)).at(-1)?.bounds;
}

test('moving the map searches there; pins and groups open their rides, and closing these restores the region', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await expect(getPins(page).first()).toBeVisible();
  // The first search is not tied to a region, so bounds that appear later must come from moving
  // the map.
  expect(await getLastBounds(marketplace)).toBeUndefined();

  await getMap(page).press('ArrowUp');
  await expect.poll(() => getLastBounds(marketplace)).toBeDefined();
  const pin = getPins(page).nth(40);
  await expect(pin).toBeVisible();
  const region = await getView(page);
  const searches = (await getSearches(marketplace)).length;

  // The lookahead splits only at the comma before the price: "Table, chaises, 54€" gives "Table,
  // chaises" and "54€". The card writes a space before the sign, hence the replacement below.
  const [title = '', price = ''] = ((await pin.getAttribute('aria-label')) ?? '').split(/, (?=[\d.]+€$)/);
  await pin.press('Enter');
  const card = page.getByRole('button', { name: `${title} ${price.replace('€', ' €')}` });
  await expect(card.first()).toBeInViewport();
  await expect(page.getByRole('img', { name: /^Lieu d/ })).toHaveCount(2);
  // Moves the map while the ride is open, so that closing it has something to restore.
  await getMap(page).press('ArrowDown');

  await page.getByRole('button', { name: 'Retour' }).click();
  await expect.poll(() => getView(page)).toEqual(region);
  await expect(page.getByText('320 annonces')).toBeInViewport();

  const group = page.getByRole('button', { name: /colis au départ de cette zone$/ }).first();
  await group.press('Enter');
  const sheet = page.getByRole('dialog', { name: /colis au départ de cette zone$/ });
  await expect.poll(() => getDestination(page)).toBeDefined();
  const firstDestination = await getDestination(page);
  await sheet.getByRole('button').last().scrollIntoViewIfNeeded();
  // An undefined destination would pass this check too, so the next line also waits until a pin is
  // drawn again.
  await expect.poll(() => getDestination(page)).not.toEqual(firstDestination);
  await expect.poll(() => getDestination(page)).toBeDefined();
  await sheet.getByRole('button').last().click();
  await expect(page).toHaveURL(/\/ride\//);
  await page.goBack();
  await expect(page).not.toHaveURL(/\/ride\//);
  await expect(sheet).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect.poll(() => getView(page)).toEqual(region);
  expect((await getSearches(marketplace)).length).toBe(searches);
});

test('if the search fails after the map was moved, an error shows and the pins stay', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await expect(getPins(page).first()).toBeVisible();
  // Enough dropped answers to outlast automatic retries. They stay in force until they are deleted
  // below, before the press on "Réessayer".
  await marketplace.control('POST', '/answers', {
    method: 'POST',
    path: '/api/v1/rides/search',
    times: 50,
    drop: true,
  });
  await getMap(page).press('ArrowUp');
  await expect(page.getByRole('alert')).toContainText("Une erreur s'est produite");
  await expect(getPins(page).first()).toBeVisible();

  await marketplace.control('DELETE', '/answers');
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(getPins(page).first()).toBeVisible();
});
