/*
 * Plays a whole delivery with two users in two pages: registration, publication, negotiation,
 * payment, handover, reviews and payout. The steps form one chain, as each starts from the screens
 * and data that the earlier ones left, so none can run alone or change places. What one user does
 * must often appear on the other's page without a reload, and the waits for visible text keep the
 * two in step. Helpers at the top hide the repeated searches for buttons, fields and sheets.
 */
import type { Page } from '@playwright/test';
import { expect, type Marketplace, test } from './marketplace';
import { addPhotos, chooseDay, chooseEnds, nameObject, next } from './publishing';
import {
  askForCode,
  chooseRole,
  enterCode,
  fillInIdentity,
  fillInPasswords,
  leaveEmailStep,
  type Role,
  startRegistration,
} from './registration';
import { choosePlace, openCriteria } from './rideSearch';

/**
 * `as const` keeps `name` a pair of exactly two texts, which lets `register` spread it into the
 * arguments of `fillInIdentity`.
 */
const LEA = { name: ['Léa', 'Petit'], email: 'lea.petit@velmaro.test', phone: '0611223344' } as const;
const ROSE = { name: ['Rose', 'Roche'], email: 'rose.roche@velmaro.test', phone: '0655667788' } as const;

/**
 * Screens below the current one can stay mounted, so hidden buttons with the same name must be
 * left out. Otherwise a press would find several matches and fail.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

/**
 * Needed where a sheet repeats the name of the button that opened it, such as "Confirmer la
 * livraison".
 */
const inSheet = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name });
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });

/**
 * Works for both sides of the conversation: the carrier offers 58 and the sender answers with 62.
 */
async function makeOffer(page: Page, price: string) {
  await button(page, 'Faire une offre').click();
  await field(page, 'Prix').fill(price);
  await button(page, 'Envoyer ma proposition').click();
}

/**
 * `label` is the button that opens the search, `typed` the text entered there, and `found` the
 * suggestion to choose. Pressing the suggestion waits until the results have arrived.
 */
async function findAddress(page: Page, label: RegExp, typed: string, found: RegExp) {
  await button(page, label).click();
  await field(page, 'Saisissez une adresse').fill(typed);
  await button(page, found).click();
}

/**
 * Expects the sheet to be open or about to open, whether by a button or by the app itself. With 5
 * stars it chooses the option "5 / 5". It returns only after the publication is confirmed, so the
 * caller may leave the page.
 */
async function review(page: Page, stars: number, comment: string) {
  const sheet = page.getByRole('dialog', { name: /^Évaluez votre dernière livraison/ });
  await sheet.getByRole('radio', { name: `${stars} / 5` }).click();
  await sheet.getByRole('textbox').fill(comment);
  await inSheet(page, "Envoyer l'avis").click();
  await expect(page.getByText('Votre avis a été publié')).toBeVisible();
}

/**
 * Follows the order of the registration screens. The code is read for the address that was
 * entered, so `email` must be the same in both calls. It ends by skipping the screen that follows
 * the code.
 */
async function register(
  page: Page,
  marketplace: Marketplace,
  { name, email, phone }: typeof LEA | typeof ROSE,
  role: Role,
) {
  await startRegistration(page);
  await leaveEmailStep(page, email);
  await chooseRole(page, role);
  await fillInIdentity(page, ...name);
  await fillInPasswords(page);
  await next(page);
  await askForCode(page, phone);
  await enterCode(page, marketplace, email);
  await button(page, 'Passer').click();
}

test('two new users register and complete a delivery, up to the payout to the carrier’s bank', async ({
  marketplace,
}) => {
  // Both pages start signed out and stay open to the end, each with its own user.
  const lea = await marketplace.openAs(null, '/');
  const rose = await marketplace.openAs(null, '/');

  await test.step('both register', async () => {
    await register(lea, marketplace, LEA, ['Expéditeur', 'Particulier']);
    await register(rose, marketplace, ROSE, ['Transporteur', 'Particulier']);
  });

  await test.step('the sender publishes', async () => {
    await next(lea);
    await nameObject(lea, 'commode', /^Commode$/);
    await addPhotos(lea, 1);
    // Waits for the photo to be accepted before moving on.
    await expect(button(lea, 'Photo ajoutée')).toBeVisible();
    await next(lea);
    await chooseEnds(lea, ['Mulhouse', 'Paris']);
    await chooseDay(lea);
    await next(lea);
    await field(lea, 'Prix').fill('60');
    await button(lea, 'Valider').click();
    await button(lea, 'Voir mon annonce').click();
    await expect(lea.getByText('68100 Mulhouse')).toBeVisible();
  });

  await test.step('the carrier finds the ride on the map, and writes', async () => {
    await openCriteria(rose);
    await choosePlace(rose, 'Lieu de départ', 'Mulhouse');
    // The count in the name shows that the new ride is the only one found from Mulhouse.
    await button(rose, 'Voir 1 annonce').click();
    // The sender entered 60, but the carrier sees her own share: 60 less 10% is 54.
    await button(rose, '1 Commode, 54€').press('Enter');
    // The pin opens the list with its card, and the card opens the ride. The two write the price
    // differently, so the names can't be shared.
    await button(rose, /^1 Commode 54 €/).click();
    await button(rose, "Voir l'itinéraire").click();
    await expect(rose.getByRole('img', { name: 'Lieu de livraison' })).toBeVisible();
    await button(rose, 'Retour').click();
    await button(rose, 'Discuter').click();
    await field(rose, 'Message').fill('Bonjour, je passe par Paris lundi.');
    await button(rose, 'Valider').click();
    await expect(rose.getByText('Votre proposition a été envoyée')).toBeVisible();
  });

  await test.step('the sender reads the message and opens the carrier’s profile', async () => {
    // The sender is still on her ride, where the carrier's message has to appear by itself.
    await button(lea, /^Rose R\./).click();
    await expect(lea.getByText('Bonjour, je passe par Paris lundi.')).toBeVisible();
    await button(lea, 'Rose R.').click();
    await expect(lea.getByText(/aucune activité en cours/)).toBeVisible();
    await button(lea, 'Retour').click();
  });

  await test.step('they agree on a price', async () => {
    await rose.getByRole('tab', { name: 'Messagerie' }).click();
    await button(rose, /je passe par Paris lundi/).click();
    await makeOffer(rose, '58');
    // An offer by the carrier names what she receives, so the 58 shows unchanged as her part of
    // the price.
    await expect(lea.getByText('Dont 58 € pour le transporteur')).toBeVisible();
    await button(lea, 'Refuser').click();
    // The sender's offer is the full price. The carrier therefore sees 62 less 10%, which is
    // 55.80.
    await makeOffer(lea, '62');
    await expect(rose.getByText('55.80 €').first()).toBeVisible();
    await button(rose, 'Accepter').click();
  });

  await test.step('the sender books, and pays with a card whose bank asks for a confirmation', async () => {
    // The buttons to answer an offer vanish once the carrier's acceptance has reached this page.
    // Booking before that would act on an outdated conversation.
    await button(lea, 'Refuser').waitFor({ state: 'hidden' });
    await button(lea, 'Réserver').click();
    await button(lea, 'Oui, je réserve').click();
    await expect(lea.getByText('Choisissez votre assurance')).toBeVisible();
    await button(lea, 'Suivant').click();

    await findAddress(lea, /^Adresse de départ/, '33 rue du moulin mulhouse', /^33 Rue du Moulin/);
    await field(lea, /expéditeur/).fill('Léa Petit');
    // Sender and recipient have fields with the same label: the first belongs to the departure,
    // the last to the arrival.
    await field(lea, 'Numéro de téléphone').first().fill('0612345678');
    await button(lea, /^Date d’enlèvement/).click();
    await button(lea, 'Valider').click();
    await findAddress(lea, /^Adresse d’arrivée/, '32 avenue victor hugo paris', /^32 Avenue Victor Hugo/);
    await field(lea, /destinataire/).fill('Jeanne Delmas');
    await field(lea, 'Numéro de téléphone').last().fill('0612345679');
    await button(lea, 'Suivant').click();
    await lea.getByRole('checkbox', { name: /Je confirme/ }).click();
    await button(lea, 'Suivant').click();

    // Names match by substring unless `exact` is set, so a longer name containing these words
    // could match too.
    await lea.getByRole('radio', { name: 'Carte bancaire', exact: true }).check();
    await field(lea, 'Numéro de carte').fill('4970100000003333');
    await field(lea, "Date d'expiration").fill('1299');
    await field(lea, 'CVC').fill('123');
    // The amount begins with the agreed price of 62, not with the 60 first published.
    await button(lea, /^Payer 62/).click();
    // The bank's confirmation is shown in a frame, which page locators don't search. The payment
    // counts as done only after this press.
    await lea.frameLocator('iframe').getByText('Confirmer le paiement').click();
    await expect(lea.getByText('Votre paiement a été validé.')).toBeVisible();
    await button(lea, 'Voir la conversation').click();
    await expect(button(lea, 'Confirmer la collecte')).toBeVisible();
  });

  await test.step('the carrier collects and delivers, with the code from the sender', async () => {
    await button(rose, 'Confirmer la collecte').click();
    await inSheet(rose, 'Confirmer la prise en charge').click();
    // The code first shows to the sender only. She has to pass it on as a message, which the
    // carrier's page then receives.
    await button(lea, 'Voir le code de confirmation').click();
    await inSheet(lea, 'Envoyer le code au transporteur').click();
    await button(lea, 'Envoyer').click();

    // The list of conversations is mounted below and shows the same text: search only the conversation.
    const message = rose.getByTestId('conversation').getByText(/^Voici le code pour confirmer la livraison/);
    await expect(message).toBeVisible();
    // Takes the four digits at the very end of the message: "… : 4821" gives "4821". Without a
    // match the code is empty, and the delivery can't be confirmed below.
    const code = /\d{4}$/.exec((await message.textContent()) ?? '')?.[0] ?? '';
    await button(rose, 'Confirmer la livraison').click();
    await field(rose, 'Code de confirmation').fill(code);
    // The button that opened the sheet has the same name, so the search is limited to the sheet.
    await inSheet(rose, 'Confirmer la livraison').click();
    await expect(rose.getByText('La livraison a été confirmée')).toBeVisible();
  });

  await test.step('both write a review: the sender on the ride, the carrier when the app asks for it', async () => {
    await button(lea, 'Laisser un avis').click();
    await review(lea, 5, 'Ponctuel et soigneux.');
    // Opening the app afresh makes it ask the carrier for her review, so no button is pressed
    // first.
    await rose.goto('/');
    await review(rose, 4, 'Tout était prêt.');
  });

  await test.step('the carrier sends an identity document and transfers the money to her bank', async () => {
    await rose.getByRole('tab', { name: 'Menu' }).click();
    await button(rose, /de solde disponible/).click();
    await button(rose, 'Compléter mes informations').click();
    await button(rose, 'Informations bancaires').click();
    await field(rose, 'Titulaire du compte').fill('Rose Roche');
    await field(rose, 'IBAN').fill('FR7630006000011234567890189');
    // "Adresse" also matches longer labels that contain it, so the first field is taken.
    await field(rose, 'Adresse').first().fill('3 rue de la Paix');
    await field(rose, 'Code postal').fill('68100');
    await field(rose, 'Ville').fill('Mulhouse');
    await button(rose, 'Enregistrer').click();

    await button(rose, 'Informations personnelles').click();
    await button(rose, /^Nationalité/).click();
    // The entry is matched by its end, so that anything shown before the country's name doesn't
    // matter.
    await rose
      .getByRole('dialog')
      .getByText(/France$/)
      .click();
    await addPhotos(rose, 2);
    await button(rose, 'Enregistrer').click();
    await expect(rose.getByText('Vos informations ont bien été enregistrées.')).toBeVisible();

    // Nobody checks the document in a test, so the fixture marks it as validated. This must come
    // before the page is opened again, which then loads the new state.
    await marketplace.control('PATCH', `/users/${ROSE.email}`, { kyc_validated: true });
    await rose.goto('/my-account/my-payments');
    await button(rose, 'Déclencher un virement').click();
    await expect(rose.getByText('Transfert terminé')).toBeVisible();
    await inSheet(rose, 'Fermer').click();
    // The transfer must also be listed among the payments once the sheet is closed.
    await expect(rose.getByText('Virement vers mon compte bancaire')).toBeVisible();
  });
});
