import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';

const PAY_OUT = 'Déclencher un virement';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

test('a pay-out empties the wallet, or says that it has failed', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'paul@velmaro.test');
  await page.goto('/current-user-profile');
  await page.getByRole('button', { name: '30 €' }).click();
  await expect(page.getByRole('article').first()).toBeVisible();
  // Mount the screen a second time, in its tab: both receive the same events.
  await openTab(page, 'Factures');
  await expect(page.getByRole('article').first()).toBeVisible();
  await openTab(page, 'Menu');

  await page.getByRole('button', { name: PAY_OUT }).click();
  await expect(page.getByRole('heading', { name: 'Transfert en cours' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Transfert terminé' })).toBeVisible();
  await page.getByRole('button', { name: 'Fermer' }).click();
  await expect(page.getByRole('article').filter({ hasText: '- 30 €' })).toBeVisible();
  await expect(page.getByRole('button', { name: PAY_OUT })).toHaveCount(0);

  await marketplace.control('PATCH', '/users/paul@velmaro.test', { balance: 650 });
  await marketplace.control('PATCH', '/settings', { payouts: 'fail' });
  await openTab(page, 'Factures');
  await page.getByRole('button', { name: PAY_OUT }).click();
  await expect(page.getByRole('heading', { name: 'Echec du transfert' })).toBeVisible();
  await page.getByRole('button', { name: 'Fermer' }).click();

  const refusal = { path: '/api/v1/transactions/payout', status: 403, body: {} };
  await marketplace.control('POST', '/answers', refusal);
  await page.getByRole('button', { name: PAY_OUT }).click();
  await expect(page.getByRole('heading', { name: 'Echec du transfert' })).toBeVisible();
  await page.getByRole('button', { name: 'Fermer' }).click();

  await marketplace.control('PATCH', '/settings', { payouts: 'silent' });
  await page.getByRole('button', { name: PAY_OUT }).click();
  await expect(page.getByRole('heading', { name: 'Transfert en cours' })).toBeVisible();
  await expect(page.getByText("Une erreur s'est produite")).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Transfert en cours' })).toHaveCount(0);
});

test('a pay-out whose event was lost is reported as successful', async ({ page, marketplace }) => {
  await page.routeWebSocket(/cable/, (app) => {
    const server = app.connectToServer();
    server.onMessage((message) => {
      if (!message.toString().includes('payout-')) app.send(message);
    });
  });
  await marketplace.signIn(page, 'paul@velmaro.test');
  await page.goto('/current-user-profile');
  await page.getByRole('button', { name: '30 €' }).click();
  await page.getByRole('button', { name: PAY_OUT }).click();
  await expect(page.getByRole('heading', { name: 'Transfert en cours' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Transfert terminé' })).toBeVisible();
});

test('transactions are filtered by text, type and period', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto('/invoices');
  const cards = page.getByRole('article');
  const search = page.getByRole('searchbox');
  await expect(cards.first()).toBeVisible();

  await marketplace.control('POST', '/answers', {
    path: '/api/v1/transactions',
    status: 422,
    body: { error: 'Les paiements sont en pause.' },
  });
  await search.fill('tapis');
  await expect(page.getByText('Les paiements sont en pause.')).toBeVisible();
  await expect(page.getByText('Aucun paiement')).toHaveCount(0);
  await expect(search).toBeFocused();
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(cards).toHaveText([/\+ 17\s€/, /- 17\s€/, /\+ 17\s€/, /- 17\s€/]);

  await page.getByRole('button', { name: 'Filtres' }).click();
  await page.getByRole('checkbox', { name: 'Remboursement' }).click();
  await page.keyboard.press('Escape');
  await expect(cards).toHaveText([/- 17\s€/, /- 17\s€/]);

  await page.getByRole('button', { name: 'Filtres' }).click();
  await page.getByRole('button', { name: /Période/ }).click();
  await page.getByText('Ce mois-ci').click();
  await expect(page.getByRole('button', { name: /Ce mois-ci/ })).toBeVisible();
  await expect
    .poll(async () => (await marketplace.getRequests('/api/v1/transactions')).at(-1)?.query)
    .toMatchObject({ search: 'tapis', period_start: expect.any(String), period_end: expect.any(String) });
  await page.keyboard.press('Escape');
});

test('an invoice is downloaded; a failed download shows an error', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/transactions');
  const invoice = page.getByRole('button', { name: 'Facture' });

  await marketplace.control('POST', '/answers', {
    path: '/api/v1/rides/1013/billing_documents',
    status: 500,
    body: {},
  });
  await invoice.click();
  await expect(page.getByText("Une erreur s'est produite")).toBeVisible();

  const download = page.waitForEvent('download');
  await invoice.click();
  expect((await download).suggestedFilename()).toMatch(/^Velmaro-Facture-\d\d-\d\d-\d{4}\.pdf$/);
});

async function openBankDetails(page: Page) {
  await page.getByRole('button', { name: 'Informations bancaires' }).click();
  await expect(page.getByRole('heading', { name: 'Coordonnées bancaires' })).toBeVisible();
}

test('a saved bank account is locked, but its address can be changed', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'lea@velmaro.test');
  await page.goto('/infos');
  // The form works although the cards cannot be loaded.
  await marketplace.control('POST', '/answers', {
    path: '/api/v1/credit_cards',
    status: 422,
    body: { error: 'Les cartes sont en pause.' },
  });
  await openBankDetails(page);
  await expect(page.getByText('Les cartes sont en pause.')).toBeVisible();
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(page.getByText('Aucune carte bancaire')).toBeVisible();

  const iban = page.getByRole('textbox', { name: 'IBAN' });
  await page.getByRole('textbox', { name: 'Titulaire du compte' }).fill('Léa Petit');
  await iban.fill('FR5714508000301234567890157');
  await page.getByRole('textbox', { name: 'Adresse', exact: true }).fill('3 rue des Lilas');
  await page.getByRole('button', { name: 'Enregistrer' }).click();
  await expect(page.getByText('Ce champ est requis')).toHaveCount(2);
  // Two digits of the IBAN are swapped.
  await expect(page.getByText('IBAN invalide')).toBeVisible();
  await iban.fill('fr5714508000301234567890175');
  await expect(iban).toHaveValue('fr57 1450 8000 3012 3456 7890 175');
  await page.getByRole('textbox', { name: 'Code postal' }).fill('01000');
  await page.getByRole('textbox', { name: 'Ville' }).fill('Bourg-en-Bresse');
  await page.getByRole('button', { name: 'Enregistrer' }).click();
  await expect(page.getByText('Vos coordonnées bancaires ont bien été enregistrées.')).toBeVisible();

  await openBankDetails(page);
  await expect(iban).toHaveValue('fr57 1450 8000 3012 3456 7890 175');
  await expect(iban).not.toBeEditable();
  await expect(page.getByRole('textbox', { name: 'Code postal' })).toBeEditable();
});

test('a deleted card disappears at once, and comes back if the server refuses', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'paul@velmaro.test');
  await page.goto('/infos');
  await openBankDetails(page);
  const remove = page.getByRole('button', { name: 'Supprimer la carte' });
  await expect(remove).toHaveCount(3);

  await remove.first().click();
  await page.getByRole('button', { name: 'Confirmer' }).click();
  await expect(page.getByText('Votre carte a bien été supprimée')).toBeVisible();
  await expect(remove).toHaveCount(2);

  await marketplace.control('POST', '/answers', {
    path: '/api/v1/credit_cards/*',
    status: 422,
    body: { error: 'Cette carte paie une livraison.' },
  });
  await remove.first().click();
  await page.getByRole('button', { name: 'Confirmer' }).click();
  await expect(page.getByText('Cette carte paie une livraison.')).toBeVisible();
  await expect(remove).toHaveCount(2);
});
