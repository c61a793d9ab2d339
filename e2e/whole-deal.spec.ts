import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const inSheet = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name });
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });

async function makeOffer(page: Page, price: string) {
  await button(page, 'Faire une offre').click();
  await field(page, 'Prix').fill(price);
  await button(page, 'Envoyer ma proposition').click();
}

async function findAddress(page: Page, label: RegExp, typed: string, found: RegExp) {
  await button(page, label).click();
  await field(page, 'Saisissez une adresse').fill(typed);
  await button(page, found).click();
}

async function review(page: Page, stars: number, comment: string) {
  const sheet = page.getByRole('dialog', { name: /^Évaluez votre dernière livraison/ });
  await sheet.getByRole('radio', { name: `${stars} / 5` }).click();
  await sheet.getByRole('textbox').fill(comment);
  await inSheet(page, "Envoyer l'avis").click();
  await expect(page.getByText('Votre avis a été publié')).toBeVisible();
}

test('two people who have never met make a deal, from the search to both reviews', async ({
  marketplace,
}) => {
  test.setTimeout(240_000);
  const sophie = await marketplace.openAs('sophie@velmaro.test', '/');
  const karim = await marketplace.openAs('karim@velmaro.test', '/');
  const card = sophie.getByRole('article').filter({ hasText: 'Fauteuil en cuir' });
  await expect(card.getByRole('button', { name: "Voir l'annonce" })).toBeVisible();

  await test.step('the carrier finds the ride, and writes', async () => {
    await button(karim, /^\d+ annonces$/).click();
    await button(karim, /^Fauteuil en cuir/).click();
    await button(karim, "Voir l'itinéraire").click();
    await expect(karim.getByRole('img', { name: 'Lieu de livraison' })).toBeVisible({ timeout: 30_000 });
    await button(karim, 'Retour').click();
    await button(karim, 'Discuter').click();
    await field(karim, 'Message').fill('Bonjour, je passe par Lyon samedi.');
    await button(karim, 'Valider').click();
    await expect(karim.getByText('Votre proposition a été envoyée')).toBeVisible();
  });

  await test.step('the owner hears of it, and looks at who it is', async () => {
    await expect(card.getByRole('button', { name: 'Voir la discussion (1)' })).toBeVisible();
    await sophie.getByRole('tab', { name: 'Messagerie' }).click();
    await button(sophie, /je passe par Lyon samedi/).click();
    await button(sophie, 'Karim B.').click();
    await expect(sophie.getByText('4.5/5 - 4 avis')).toBeVisible();
    await button(sophie, 'Retour').click();
  });

  await test.step('they agree on a price', async () => {
    await karim.getByRole('tab', { name: 'Messagerie' }).click();
    await button(karim, /je passe par Lyon samedi/).click();
    await makeOffer(karim, '54');
    await expect(sophie.getByText('Dont 54 € pour le transporteur')).toBeVisible();
    await button(sophie, 'Refuser').click();
    await makeOffer(sophie, '55');
    await expect(karim.getByText('49.50 €')).toBeVisible();
    await button(karim, 'Accepter').click();
  });

  await test.step('the owner books, and pays by a card whose bank asks', async () => {
    await button(sophie, 'Refuser').waitFor({ state: 'hidden' });
    await button(sophie, 'Réserver').click();
    await button(sophie, 'Oui, je réserve').click();
    await expect(sophie.getByText('Choisissez votre assurance')).toBeVisible();
    await button(sophie, 'Suivant').click();

    await findAddress(sophie, /^Adresse de départ/, '32 avenue victor hugo paris', /^32 Avenue Victor Hugo/);
    await field(sophie, /expéditeur/).fill('Sophie Martin');
    await field(sophie, 'Numéro de téléphone').first().fill('0612345678');
    await button(sophie, /^Date d’enlèvement/).click();
    await button(sophie, 'Valider').click();
    await findAddress(sophie, /^Adresse d’arrivée/, '33 rue du moulin lyon', /^33 Rue du Moulin/);
    await field(sophie, /destinataire/).fill('Jeanne Delmas');
    await field(sophie, 'Numéro de téléphone').last().fill('0612345679');
    await button(sophie, 'Suivant').click();
    await sophie.getByRole('checkbox', { name: /Je confirme/ }).click();
    await button(sophie, 'Suivant').click();

    await field(sophie, 'Numéro de carte').fill('4970100000003333');
    await field(sophie, "Date d'expiration").fill('1299');
    await field(sophie, 'CVC').fill('123');
    await button(sophie, /^Payer 55/).click();
    await sophie.frameLocator('iframe').getByText('Confirmer le paiement').click();
    await expect(sophie.getByText('Votre paiement a été validé.')).toBeVisible();
    await button(sophie, 'Voir la conversation').click();
    await expect(button(sophie, 'Confirmer la collecte')).toBeVisible();
  });

  await test.step('the carrier collects and delivers, with the code from the owner', async () => {
    await button(karim, 'Confirmer la collecte').click();
    await inSheet(karim, 'Confirmer la prise en charge').click();
    await button(sophie, 'Voir le code de confirmation').click();
    await inSheet(sophie, 'Envoyer le code au transporteur').click();
    await button(sophie, 'Envoyer').click();

    const message = karim.getByText(/^Voici le code pour confirmer la livraison/);
    await expect(message).toBeVisible();
    const code = /\d{4}$/.exec((await message.textContent()) ?? '')?.[0] ?? '';
    await button(karim, 'Confirmer la livraison').click();
    await field(karim, 'Code de confirmation').fill(code);
    await inSheet(karim, 'Confirmer la livraison').click();
    await expect(karim.getByText('La livraison a été confirmée')).toBeVisible();
  });

  await test.step('each reviews the other: one at once, the other when the app asks', async () => {
    await button(sophie, 'Laisser un avis').click();
    await review(sophie, 5, 'Ponctuel et soigneux.');
    await karim.goto('/');
    await review(karim, 4, 'Tout était prêt.');
  });

  await test.step('the owner’s list has followed without being asked', async () => {
    await button(sophie, 'Retour').click();
    await sophie.getByRole('tab', { name: 'Annonces' }).click();
    await expect(card).toContainText('Livrée');
    await expect(card).toContainText('Karim B.');
  });
});
