import type { Page } from '@playwright/test';
import { expect, loseAnswers, type Marketplace, test } from './marketplace';

/** Manon's shelf, with addresses, days and Fatou's offer of 50 €. */
const SHELF = '/conversation/1306/5308';
/** Manon's wardrobe, without addresses or days: 150 €, also in instalments. */
const WARDROBE = '/conversation/1301/5301';
const CHARGE = '/api/v1/rides/*/offers/*/checkouts/charge';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const goOn = (page: Page) => button(page, 'Suivant').click();
const chooseCard = (page: Page) => page.getByRole('radio', { name: 'Carte bancaire', exact: true }).check();
const payByCard = (page: Page) => button(page, /^Payer \d/);

/** Opens the wizard from the conversation. */
async function book(page: Page) {
  await button(page, 'Réserver').click();
  await button(page, 'Oui, je réserve').click();
  await expect(page.getByText('Choisissez votre assurance')).toBeVisible();
}

async function goToSummary(page: Page) {
  await book(page);
  await goOn(page);
  await expect(page.getByText('Départ', { exact: true })).toBeVisible();
  await goOn(page);
  await page.getByRole('checkbox', { name: /Je confirme/ }).click();
}

/** The last digits of the card number decide how the provider and the bank answer. */
async function typeCard(page: Page, ending: string) {
  await chooseCard(page);
  await page.getByRole('textbox', { name: 'Numéro de carte' }).fill(`497010000000${ending}`);
  await page.getByRole('textbox', { name: "Date d'expiration" }).fill('1299');
  await page.getByRole('textbox', { name: 'CVC' }).fill('123');
}

const countCharges = async (marketplace: Marketplace) => (await marketplace.getRequests(CHARGE)).length;

test('the owner fills in all steps, pays in instalments at the second try, and both parties see the booking', async ({
  marketplace,
}) => {
  // Fills in every field of the wizard, in two browsers.
  const clement = await marketplace.openAs('clement@velmaro.test', WARDROBE);
  const manon = await marketplace.openAs('manon@velmaro.test', WARDROBE);
  await book(manon);
  await goOn(manon);

  await button(manon, /^Adresse de départ/).click();
  await manon.getByRole('textbox', { name: 'Saisissez une adresse' }).fill('12 rue du moulin caen');
  await button(manon, /^12 Rue du Moulin/).click();
  await manon.getByRole('textbox', { name: /expéditeur/ }).fill('Manon Lefèvre');
  const phones = manon.getByRole('textbox', { name: 'Numéro de téléphone' });
  await phones.first().fill('0231234567');
  await button(manon, /^Date d’enlèvement/).click();
  await button(manon, 'Valider').click();

  await button(manon, "Saisir l'adresse manuellement").last().click();
  await manon.getByRole('textbox', { name: 'Adresse', exact: true }).fill('3 quai des Tanneurs');
  await manon.getByRole('textbox', { name: 'Code postal' }).fill('76000');
  await manon.getByRole('textbox', { name: 'Ville' }).fill('Rouen');
  await button(manon, /^Pays/).click();
  await manon.getByRole('radio', { name: /France/ }).click();
  await manon.getByRole('textbox', { name: /destinataire/ }).fill('Jeanne Delmas');
  await phones.last().fill('0235123456');
  await goOn(manon);
  await expect(manon.getByText('Ne peut pas être un numéro fixe')).toBeInViewport();
  await phones.last().fill('0612345678');

  // The server refuses only the day: the addresses stay filled in.
  const errors = { 'pickup_slot.date': ['Ce jour est complet.'] };
  await marketplace.control('POST', '/answers', {
    method: 'PUT',
    path: '/api/v1/rides/*/offers/*',
    status: 422,
    body: { error: 'est invalide', errors },
  });
  await goOn(manon);
  await expect(manon.getByText('Ce jour est complet.')).toBeInViewport();
  await goOn(manon);
  await manon.getByRole('checkbox', { name: /Je confirme/ }).click();
  await goOn(manon);

  await manon.getByRole('radio', { name: /en 4 fois/ }).click();
  await button(manon, 'Payer en 4 fois').click();
  await expect(manon.getByText('Ce champ est requis')).toBeInViewport();
  await button(manon, /^Lieu de naissance/).click();
  await manon.getByRole('radio', { name: '01 - Ain' }).click();
  for (const answer of ['Revenir à Velmaro', 'Confirmer']) {
    await button(manon, 'Payer en 4 fois').click();
    await manon.frameLocator('iframe').getByRole('button', { name: answer, exact: true }).click();
  }
  await expect(manon.getByText('Votre demande de paiement en 4 fois a bien été acceptée.')).toBeVisible();
  await expect(clement.getByText(/est réservée/)).toBeVisible();

  const [address] = await marketplace.getRequests('/api/v1/rides/1301/ride_delivery_information');
  expect(address?.body.ride_delivery_information).toMatchObject({
    from_street_name: '12 Rue du Moulin',
    from_lat: expect.any(Number),
    to_city: 'Rouen',
    to_country_alpha2: 'FR',
    to_delivery_point_id: null,
  });
  await manon.goBack();
  await expect(manon.getByText(/est réservée/)).toBeVisible();
});

test('a lost answer and a double press lead to one charge', async ({ marketplace }) => {
  const manon = await marketplace.openAs('manon@velmaro.test', SHELF);
  await goToSummary(manon);
  await goOn(manon);
  await loseAnswers(manon, '**/checkouts/charge');
  await typeCard(manon, '1111');
  await payByCard(manon).dblclick();
  await expect(manon.getByText('Votre paiement a été validé.')).toBeVisible();
  // After a reload, the app shows the booking and no button to book again.
  await manon.reload();
  await expect(button(manon, 'Confirmer la collecte')).toBeVisible();
  await expect(button(manon, 'Réserver')).toHaveCount(0);
  expect(await countCharges(marketplace)).toBe(1);
});

test('a refusal of the provider shows in the payment step, one of the bank leads back to the conversation', async ({
  marketplace,
}) => {
  const manon = await marketplace.openAs('manon@velmaro.test', SHELF);
  await goToSummary(manon);
  await goOn(manon);
  await typeCard(manon, '7771');
  await payByCard(manon).click();
  await expect(manon.getByText('Numéro de carte bancaire invalide')).toBeInViewport();
  // The amount changes: it must be shown before it can be charged.
  await marketplace.control('PATCH', '/users/manon@velmaro.test', { balance: 1000 });
  await typeCard(manon, '3333');
  await payByCard(manon).click();
  await expect(manon.getByText('Le montant a changé.')).toBeInViewport();
  expect(await countCharges(marketplace)).toBe(0);
  await button(manon, 'Payer 40€').click();
  await manon.frameLocator('iframe').getByText('Refuser').click();
  await expect(manon.getByText('Echec du paiement')).toBeVisible();
  await button(manon, 'Voir la conversation').click();
  await goToSummary(manon);
  await goOn(manon);
  await chooseCard(manon);
  // The app has cleared the typed card after the first payment.
  await expect(manon.getByRole('textbox', { name: 'Numéro de carte' })).toHaveValue('');
  await typeCard(manon, '3333');
  await payByCard(manon).click();
  await manon.frameLocator('iframe').getByText('Confirmer le paiement').click();
  await expect(manon.getByText('Votre paiement a été validé.')).toBeVisible();
});

test('a coupon that covers the price removes the payment step', async ({ marketplace }) => {
  const manon = await marketplace.openAs('manon@velmaro.test', SHELF);
  await goToSummary(manon);
  const coupon = manon.getByRole('textbox', { name: 'Code promo ?' });
  await coupon.fill('RIEN');
  await coupon.press('Enter');
  await expect(manon.getByText('Ce code n’est pas valide.')).toBeVisible();
  await coupon.fill('offert');
  await coupon.press('Enter');
  await expect(coupon).toHaveValue('OFFERT');
  await expect(button(manon, 'Suivant')).toBeHidden();
  await button(manon, 'Valider').last().dblclick();
  await expect(manon.getByText('La réservation a bien été effectuée.')).toBeVisible();
  expect(await countCharges(marketplace)).toBe(0);
});
