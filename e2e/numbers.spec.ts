import type { Page } from '@playwright/test';
import { ARMCHAIR, COUCH } from '../src/testing/seed';
import { expect, test } from './marketplace';
import { button, nameObject, next, openWizard } from './publishing';

/** Asserts that fields for whole numbers cut off decimals, and keep only the first number of a range. */
async function typeDecimals(page: Page, names: (string | RegExp)[], number = '142,50') {
  for (const name of names) {
    const field = page.getByRole('textbox', { name }).filter({ visible: true }).last();
    await field.fill('140 - 150');
    await field.blur();
    await expect(field).toHaveValue('140');
    await field.clear();
    await field.pressSequentially(number);
    await field.blur();
    await expect(field).toHaveValue('142');
  }
}

test('the fields of a new ride cut off the decimals of quantities, sizes, weights and volumes', async ({
  page,
  marketplace,
}) => {
  await openWizard(page, marketplace);
  await next(page);
  await typeDecimals(page, ['Quantité']);
  await nameObject(page, 'Malle', 'Continuer avec ce titre');
  await typeDecimals(page, [/^Longueur/, /^Largeur/, /^Hauteur/]);
  await typeDecimals(page, [/^Poids/], '142.5');

  await page.reload();
  await button(page, 'Créer une nouvelle annonce').click();
  await page.getByRole('radio', { name: 'Déménagement' }).click();
  await next(page);
  await page.getByRole('radio', { name: 'Je connais le volume' }).click();
  await typeDecimals(page, [/^Volume à déménager/]);
});

test('a carrier’s filters and offers cut off the decimals of prices and volumes', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'sandrine@velmaro.test');
  await page.goto('/');
  await button(page, /^Filtre/).click();
  await button(page, 'Mode de transport').click();
  await button(page, 'Prix minimum').click();
  await typeDecimals(page, [/^Volume disponible/, /^Prix minimum accepté/]);

  await page.goto(`/ride/${ARMCHAIR.rideId}`);
  await button(page, 'Me proposer').click();
  await typeDecimals(page, ['Ma proposition']);
  await button(page, 'Valider').click();
  await expect(page.getByText('Votre proposition a été envoyée 💬')).toBeVisible();
  const [offer] = await marketplace.getRequests(`/api/v1/rides/${ARMCHAIR.rideId}/offers`);
  expect(offer!.body).toMatchObject({ offer: { price: 14_200 } });
});

test('a price proposal can be typed or pasted with decimals, which are cut off', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'nadia@velmaro.test');
  await page.goto(`/conversation/${COUCH.rideId}/5104`);
  await button(page, 'Faire une offre').click();
  const price = page.getByRole('textbox', { name: 'Prix' });
  await typeDecimals(page, ['Prix']);
  await price.fill('1 042,50');
  await price.blur();
  await expect(price).toHaveValue('1042');
});
