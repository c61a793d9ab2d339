import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { expect, type Marketplace, test } from './marketplace';

const photo = { name: 'photo.png', mimeType: 'image/png', buffer: readFileSync('assets/favicon.png') };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const next = (page: Page) => button(page, 'Suivant').click();

async function openWizard(page: Page, marketplace: Marketplace) {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  // Only the wizard that the link names opens, whatever is added to it.
  await page.goto('/publish-regular-ride?rideType=prePaid');
  await expect(page.getByText('Créez une nouvelle demande de livraison')).toBeVisible();
}

async function goOnWithDraft(page: Page) {
  await page.reload();
  await button(page, 'Reprendre mon annonce').click();
  await expect(page.getByText('Reprendre votre progression ?')).toBeHidden();
}

async function nameObject(page: Page, title: string, choice: string | RegExp) {
  await button(page, /^Nom d'objet/)
    .last()
    .click();
  await page.getByRole('textbox', { name: /Guitare/ }).fill(title);
  await button(page, choice).click();
}

async function addPhotos(page: Page, count: number) {
  await button(page, 'Ajouter une photo').first().click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choisir depuis ma galerie').click();
  await (await chooser).setFiles(Array.from({ length: count }, () => photo));
}

async function chooseEnds(page: Page) {
  for (const [index, town] of ['Lyon', 'Paris'].entries()) {
    await button(page, /^Ville ou adresse :/)
      .nth(index)
      .click();
    await page.getByRole('textbox', { name: 'Saisissez une adresse' }).fill(town);
    await button(page, new RegExp(`^${town}, France$`)).click();
    await expect(button(page, `Ville ou adresse : ${town}, France`)).toBeVisible();
  }
}

async function chooseDay(page: Page) {
  await button(page, /^Quand la livraison/).click();
  await button(page, 'Mois suivant').click();
  await button(page, /15 février/).click();
  await button(page, 'Valider').last().click();
}

const getRides = async (marketplace: Marketplace) =>
  (await marketplace.getRequests('/api/v1/rides')).filter(({ method }) => method === 'POST');

test('objects with photos: a reload at each step, a refusal, then online and found by a carrier', async ({
  page,
  browser,
  marketplace,
}) => {
  test.slow();
  await openWizard(page, marketplace);
  await next(page);
  await nameObject(page, 'canap', /^Canapé/);
  await addPhotos(page, 5);
  await expect(button(page, 'Photo ajoutée')).toHaveCount(5);
  await button(page, 'Ajouter une photo').click();
  await expect(page.getByText('Vous ne pouvez pas ajouter plus de 5 photos par objet')).toBeVisible();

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
  await button(page, 'Valider').dblclick();
  await expect(page.getByRole('heading', { name: 'Annonce en ligne !' })).toBeVisible();
  await button(page, 'Voir mon annonce').click();
  await expect(page.getByRole('heading', { name: '1 Canapé 3 places' })).toBeVisible();
  await expect(page).toHaveURL(/\/ride\/\d+/);

  const rides = await getRides(marketplace);
  expect(rides).toHaveLength(2);
  expect(rides[1]!.body).toMatchObject({ ride: { price: '7500' } });

  const carrier = await (await browser.newContext()).newPage();
  await marketplace.signIn(carrier, 'karim@velmaro.test');
  await carrier.goto(page.url());
  await expect(carrier.getByRole('heading', { name: '1 Canapé 3 places' })).toBeVisible({ timeout: 20_000 });

  // Back leads to the sender's rides, not into the wizard, which is empty again.
  await button(page, 'Retour').click();
  await page.getByRole('tab', { name: 'Publier' }).click();
  await expect(page.getByText('Créez une nouvelle demande de livraison')).toBeVisible();
});

test('a move by its inventory, then by its volume; the draft is thrown away', async ({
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
  await page.getByRole('radio', { name: /^Standard/ }).click();
  await next(page);
  await expect(button(page, 'Valider')).toBeVisible();

  await page.reload();
  await button(page, 'Créer une nouvelle annonce').click();
  await expect(page.getByRole('radio', { name: "Tous types d'objets" })).toBeChecked();
  await page.reload();
  await expect(page.getByRole('radio', { name: "Tous types d'objets" })).toBeChecked();
  await expect(page.getByText('Reprendre votre progression ?')).toBeHidden();
});
