import { expect, loseAnswers, type Marketplace, test } from './marketplace';
import {
  addPhotos,
  button,
  chooseDay,
  chooseEnds,
  countKeptPhotos,
  goOnWithDraft,
  nameObject,
  next,
  openWizard,
} from './publishing';

const getRides = async (marketplace: Marketplace) =>
  (await marketplace.getRequests('/api/v1/rides')).filter(({ method }) => method === 'POST');

test('a ride with photos is kept at reloads, published once in spite of failures, and found by a carrier', async ({
  page,
  marketplace,
}) => {
  await openWizard(page, marketplace);
  await next(page);
  await nameObject(page, 'canap', /^Canapé/);
  await addPhotos(page, 5);
  await expect(button(page, 'Photo ajoutée')).toHaveCount(5);
  await button(page, 'Ajouter une photo').click();
  await expect(page.getByText('Vous ne pouvez pas ajouter plus de 5 photos par objet')).toBeVisible();
  // The app copies photos in the background: wait for the copies before the reload.
  await expect.poll(() => countKeptPhotos(page)).toBe(5);

  await goOnWithDraft(page);
  await expect(button(page, 'Photo ajoutée')).toHaveCount(5);
  await next(page);
  await chooseEnds(page);
  await goOnWithDraft(page);
  await chooseDay(page);
  await next(page);
  await page.getByRole('textbox', { name: 'Prix' }).fill('75');
  await goOnWithDraft(page);
  await expect(page.getByRole('textbox', { name: 'Prix' })).toHaveValue('75');

  await marketplace.control('POST', '/answers', {
    method: 'POST',
    path: '/api/v1/rides',
    status: 422,
    body: { error: 'Trop d’annonces.' },
  });
  await button(page, 'Valider').click();
  await button(page, 'Retour').last().click();
  await expect(page.getByRole('alert')).toHaveText('Trop d’annonces.');

  // The ride is published but the answer is lost: the app must find the ride instead of publishing it again.
  await loseAnswers(page, '**/api/v1/rides', 1);
  await button(page, 'Valider').dblclick();
  await expect(page.getByRole('heading', { name: 'Annonce en ligne !' })).toBeVisible();
  await button(page, 'Voir mon annonce').click();
  await expect(page.getByRole('heading', { name: '1 Canapé 3 places' })).toBeVisible();
  await expect(page).toHaveURL(/\/ride\/\d+/);

  const rides = await getRides(marketplace);
  expect(rides).toHaveLength(2);
  expect(rides[1]!.body).toMatchObject({ ride: { price: '7500' } });

  const carrier = await marketplace.openAs('karim@velmaro.test', '/');
  await button(carrier, /^\d+ annonces$/).click();
  await button(carrier, /^1 Canapé 3 places/).click();
  await expect(carrier.getByRole('heading', { name: '1 Canapé 3 places' })).toBeVisible();

  // The back button leads to the sender's rides instead of the wizard, which has been reset.
  await button(page, 'Retour').click();
  await page.getByRole('tab', { name: 'Publier' }).click();
  await expect(page.getByText('Créez une nouvelle demande de livraison')).toBeVisible();
});

test('a move can switch from a list of objects to a volume and be published; a new draft can be discarded', async ({
  page,
  marketplace,
}) => {
  await openWizard(page, marketplace);
  await page.getByRole('radio', { name: 'Déménagement' }).click();
  await next(page);
  await next(page);
  await nameObject(page, 'Malle', 'Continuer avec ce titre');
  await page.getByText('Contenus').filter({ visible: true }).click();
  await page.getByRole('radio', { name: 'Je connais le volume' }).click();
  await page.getByLabel('Volume à déménager').fill('30');
  await next(page);
  await chooseEnds(page);
  for (const floor of ['Rez-de-chaussée', '2ème étage']) {
    await page.getByRole('button', { name: 'Étage', exact: true }).filter({ visible: true }).first().click();
    await page.getByRole('radio', { name: floor }).click();
  }
  await chooseDay(page);
  await next(page);
  const standard = page.getByRole('radio', { name: /^Standard/ });
  await standard.waitFor();
  await next(page);
  await expect(page.getByText('Ce champ est requis')).toBeInViewport();
  await standard.click();
  await next(page);
  // Publish immediately: photos must be sent although the app is still copying them.
  await addPhotos(page, 3);
  await button(page, 'Valider').click();
  await button(page, 'Voir mon annonce').click();
  await expect(page.getByRole('heading', { name: 'Déménagement 30 m³' })).toBeVisible();
  const [move] = await getRides(marketplace);
  expect(move!.body).toMatchObject({
    ride: { price_formula: 'standard', photos: [expect.anything(), expect.anything(), expect.anything()] },
  });

  await button(page, 'Retour').click();
  await page.getByRole('tab', { name: 'Publier' }).click();
  await next(page);
  await button(page, 'Ajouter un nouvel objet').click();
  await page.reload();
  await button(page, 'Créer une nouvelle annonce').click();
  await expect(page.getByRole('radio', { name: "Tous types d'objets" })).toBeChecked();
  await page.reload();
  await expect(page.getByRole('radio', { name: "Tous types d'objets" })).toBeChecked();
  await expect(page.getByText('Reprendre votre progression ?')).toBeHidden();
});
