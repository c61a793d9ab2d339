import type { Page } from '@playwright/test';
import { openGallery } from './gallery';
import { expect, type Marketplace, test } from './marketplace';

const next = (page: Page) => page.getByRole('button', { name: 'Suivant' });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const expectStep = (page: Page, number: number) =>
  expect(page.getByRole('heading', { name: `Étape ${number} sur 3` })).toBeVisible();

async function openWizard(page: Page, marketplace: Marketplace, entry = 'Wizard') {
  await openGallery(page, marketplace, 'Forms');
  await page.getByRole('button', { name: entry, exact: true }).click();
}

async function walkToLastStep(page: Page) {
  await field(page, 'Prénom').fill('Camille');
  await field(page, 'Nom').fill('Martin');
  await next(page).click();
  await field(page, 'Adresse e-mail').fill('camille@exemple.fr');
  await next(page).click();
  await field(page, 'Message').fill('Bonjour');
}

test('wizard steps keep what was typed, also when a button goes back by two steps', async ({
  page,
  marketplace,
}) => {
  await openWizard(page, marketplace);
  await walkToLastStep(page);

  await page.getByRole('button', { name: 'Début' }).click();
  await expectStep(page, 1);
  await expect(field(page, 'Prénom')).toHaveValue('Camille');
  await next(page).click();
  await expect(field(page, 'Adresse e-mail')).toHaveValue('camille@exemple.fr');
  await next(page).click();
  await expect(field(page, 'Message')).toHaveValue('Bonjour');
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page.getByRole('alert')).toContainText('Terminé');
});

test("the browser's back button goes back step by step and keeps what was typed", async ({
  page,
  marketplace,
}) => {
  await openWizard(page, marketplace);
  const address = page.url();
  await walkToLastStep(page);
  expect(page.url()).toBe(address);

  await page.goBack();
  await expectStep(page, 2);
  await page.goBack();
  await expectStep(page, 1);
  await next(page).click();
  await expect(field(page, 'Adresse e-mail')).toHaveValue('camille@exemple.fr');
  await next(page).click();
  await expect(field(page, 'Message')).toHaveValue('Bonjour');

  await page.goBack();
  await expectStep(page, 2);
  await page.goBack();
  await expectStep(page, 1);
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Forms' })).toBeVisible();
});

test('from a wizard that opens at its third step, the user can go back to the others', async ({
  page,
  marketplace,
}) => {
  await openWizard(page, marketplace, 'Wizard, third step');
  await expectStep(page, 3);
  await page.goBack();
  await expectStep(page, 2);
  await page.getByRole('button', { name: 'Retour' }).last().click();
  await expectStep(page, 1);
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Forms' })).toBeVisible();
});

test('the server’s errors show under their fields, or above the buttons if the step has no such field', async ({
  page,
  marketplace,
}) => {
  await marketplace.control('POST', '/answers', {
    method: 'POST',
    path: '/api/v1/checkers/email',
    status: 422,
    body: {
      errors: {
        email: ['est déjà prise'],
        phone: ['est trop court', 'est invalide'],
        country: ['Ce pays n’est pas desservi.'],
        full_messages: ['est déjà prise'],
      },
    },
  });
  await openWizard(page, marketplace);
  await field(page, 'Prénom').fill('Camille');
  await field(page, 'Nom').fill('Martin');
  await next(page).click();
  await field(page, 'Adresse e-mail').fill('camille@exemple.fr');
  await next(page).click();

  await expect(page.getByText('est déjà prise')).toBeVisible();
  await expect(page.getByText('est trop court, est invalide')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText(
    'Certains champs ne sont pas valides (en rouge)\nCe pays n’est pas desservi.',
  );
  await next(page).click();
  await expectStep(page, 3);
});

test('a double press on "Suivant" sends one request and goes one step forward', async ({
  page,
  marketplace,
}) => {
  await marketplace.control('POST', '/answers', {
    method: 'POST',
    path: '/api/v1/checkers/email',
    delay_ms: 300,
    times: 5,
  });
  await openWizard(page, marketplace);
  await field(page, 'Prénom').fill('Camille');
  await field(page, 'Nom').fill('Martin');
  await next(page).dblclick();
  await expectStep(page, 2);
  await field(page, 'Adresse e-mail').fill('camille@exemple.fr');
  await next(page).dblclick();
  await expectStep(page, 3);

  expect(await marketplace.getRequests('/api/v1/checkers/email')).toHaveLength(1);
});

test('a reload closes the wizard, because its steps are not in the URL', async ({ page, marketplace }) => {
  await openWizard(page, marketplace);
  await walkToLastStep(page);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible();
  expect(page.url()).not.toMatch(/step|message|contact/i);
});
