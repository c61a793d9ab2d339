import type { Page } from '@playwright/test';
import type { Map } from 'maplibre-gl';
import { ARMCHAIR } from '../src/testing/seed';
import { openGallery } from './gallery';
import { expect, test } from './marketplace';

const PARIS = [48.8566, 2.3522] as const;
const MARSEILLE = [43.2965, 5.3698] as const;

const getMap = (page: Page) => page.getByRole('region', { name: 'Carte' });

/** The icons that a layer of the visible map renders, with their positions in pixels. */
function getDrawn(page: Page, layer: string) {
  return getMap(page).evaluate((canvas, id) => {
    const { map } = canvas as unknown as { map: Map };
    if (!map.getLayer(id)) return [];
    return map.queryRenderedFeatures({ layers: [id] }).map(({ geometry, properties }) => {
      const place = geometry.type === 'Point' ? geometry.coordinates : [0, 0];
      const { x, y } = map.project(place as [number, number]);
      return { icon: String(properties.icon), position: { x, y } };
    });
  }, layer);
}

test('pins can be pressed by click and key; the map reports whether the user or the app has moved it', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Map');
  const getIcons = async () => (await getDrawn(page, 'gallery_layer')).map(({ icon }) => icon).sort();
  await expect.poll(getIcons).toEqual(['ride-pin', 'ride-pin-cluster', 'seen-ride-pin']);

  const pin = (await getDrawn(page, 'gallery_layer')).find(({ icon }) => icon === 'ride-pin');
  await getMap(page).click({ position: pin?.position });
  await expect(page.getByText('Pressed: 45€.')).toBeVisible();
  await page.getByRole('button', { name: '12', exact: true }).press('Enter');
  await expect(page.getByText('Pressed: 12.')).toBeVisible();

  const notchWheel = async () => {
    await getMap(page).hover();
    await page.mouse.wheel(0, 100);
  };
  for (const moveByHand of [() => getMap(page).press('ArrowUp'), notchWheel]) {
    await page.getByRole('button', { name: 'France' }).click();
    await expect(page.getByText('Moved by: app.')).toBeVisible();
    await moveByHand();
    await expect(page.getByText('Moved by: hand.')).toBeVisible();
  }

  // The map zooms in far enough to separate pins of the same house.
  const getZoom = () => getMap(page).evaluate((canvas) => (canvas as unknown as { map: Map }).map.getZoom());
  await expect(async () => {
    await getMap(page).press('+');
    expect(await getZoom()).toBeGreaterThan(20);
  }).toPass();
});

for (const { name, places, answer, pins, hasLine } of [
  {
    name: 'to the south',
    places: [PARIS, MARSEILLE],
    pins: ['pickup-pin-down', 'delivery-pin-up'],
    hasLine: true,
  },
  {
    name: 'to the north',
    places: [MARSEILLE, PARIS],
    pins: ['pickup-pin-up', 'delivery-pin-down'],
    hasLine: true,
  },
  {
    name: 'without a known road',
    places: [PARIS, MARSEILLE],
    answer: { json: { geometry: '' } },
    pins: ['pickup-pin-down', 'delivery-pin-up'],
    hasLine: true,
  },
  {
    name: 'whose road fails to load',
    places: [PARIS, MARSEILLE],
    answer: { status: 500, json: {} },
    pins: ['pickup-pin-down', 'delivery-pin-up'],
    hasLine: false,
  },
  { name: 'without coordinates', places: [[null, null], MARSEILLE], pins: [], hasLine: false },
]) {
  test(`the itinerary of a ride ${name} shows ${pins.length} pins and ${hasLine ? 'a' : 'no'} line`, async ({
    page,
    marketplace,
  }) => {
    const [[from_lat, from_lng] = [], [to_lat, to_lng] = []] = places;
    await page.route(`**/api/v1/rides/${ARMCHAIR.rideId}`, async (route) => {
      const response = await route.fetch();
      const ride = { ...(await response.json()), from_lat, from_lng, to_lat, to_lng };
      await route.fulfill({ response, json: ride });
    });
    if (answer) await page.route('**/matching/routes/shortest_path', (route) => route.fulfill(answer));
    const lines: string[] = [];
    page.on('console', (message) => lines.push(message.text()));

    await openGallery(page, marketplace, 'Map');
    await page.getByRole('button', { name: 'Itinerary' }).click();
    await expect(page.getByRole('img', { name: /^Lieu d/ })).toHaveCount(pins.length);
    await expect
      .poll(async () => (await getDrawn(page, 'pickup_delivery_layer')).map(({ icon }) => icon).sort())
      .toEqual(pins.toSorted());
    await expect
      .poll(async () => (await getDrawn(page, 'focused_ride_directions_layer')).length > 0)
      .toBe(hasLine);
    expect(lines.filter((line) => line.includes('48.85') || line.includes('43.29'))).toEqual([]);

    await page.getByRole('button', { name: 'Retour' }).click();
    await expect(page.getByRole('heading', { name: 'Map' })).toBeVisible();
  });
}
