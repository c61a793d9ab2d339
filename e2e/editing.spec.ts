import { ARMCHAIR } from '../src/testing/seed';
import { expect, type Marketplace, test } from './marketplace';
import { addPhotos, button, nameObject, next } from './publishing';

/** Reads a ride from the server, as its owner. */
async function readRide(marketplace: Marketplace, id: number, email = 'sophie@velmaro.test') {
  const session = await fetch(`${marketplace.url}/sandbox/sessions`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email }),
  });
  const { headers } = await session.json();
  const answer = await fetch(`${marketplace.url}/api/v1/rides/${id}`, { headers });
  const { owner: _, ...ride } = await answer.json();
  return ride;
}

for (const [name, owner, rideId] of [
  ['a washing machine with help on high floors', 'juliette', 1603],
  ['a scooter', 'juliette', 1611],
  ['a move with a known volume', 'etienne', 1503],
  ['a move with a list of objects', 'etienne', 1504],
] as const) {
  test(`editing ${name} without any change leaves the ride as it was`, async ({ page, marketplace }) => {
    const email = `${owner}@velmaro.test`;
    const ride = await readRide(marketplace, rideId, email);
    await marketplace.signIn(page, email);
    await page.goto(`/ride/${rideId}`);
    await button(page, "Éditer l'annonce").click();
    while (!(await button(page, 'Valider').isVisible())) {
      await next(page);
      await expect(button(page, /^(Suivant|Valider)$/)).toBeEnabled();
    }
    await button(page, 'Valider').click();
    await expect(page.getByRole('heading', { name: 'Annonce modifiée !' })).toBeVisible();
    expect(await readRide(marketplace, rideId, email)).toEqual(ride);
  });
}

test('if a photo fails after the ride was updated, the next try sends only the photo', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto(`/ride/${ARMCHAIR.rideId}`);
  await button(page, "Éditer l'annonce").click();
  await button(page, 'Photo ajoutée').first().click();
  await button(page, 'Supprimer cette image').click();
  await expect(button(page, 'Photo ajoutée')).toHaveCount(4);
  await button(page, 'Ajouter un nouvel objet').click();
  await nameObject(page, 'canap', /^Canapé/);
  await addPhotos(page, 1);
  await expect(button(page, 'Photo ajoutée')).toHaveCount(5);
  await next(page);
  await next(page);
  await page.getByRole('textbox', { name: 'Prix' }).fill('80');

  await page.route('**/objects/*/photos', (route) => route.abort(), { times: 1 });
  await button(page, 'Valider').click();
  await button(page, 'Retour').last().click();
  await expect(page.getByRole('alert')).toBeVisible();
  await button(page, 'Valider').click();
  await expect(page.getByRole('heading', { name: 'Annonce modifiée !' })).toBeVisible();

  const ride = await readRide(marketplace, ARMCHAIR.rideId);
  expect(ride).toMatchObject({ price: 8000, title: 'Fauteuil en cuir' });
  const photos = ride.ride_objects_attributes.map((object: { photos: unknown[] }) => object.photos.length);
  expect(photos).toEqual([4, 1]);
  const updates = (await marketplace.getRequests(`/api/v1/rides/${ARMCHAIR.rideId}`)).filter(
    ({ method }) => method === 'PUT',
  );
  expect(updates).toHaveLength(1);
});
