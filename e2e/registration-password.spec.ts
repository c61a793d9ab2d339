import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';

const address = (page: Page) => page.getByRole('textbox', { name: 'Adresse e-mail' });
const send = (page: Page) => page.getByRole('button', { name: 'Envoyer les instructions' });

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Mot de passe oublié' }).click();
});

test('the form for a new password gives the same answer for known and unknown addresses', async ({
  page,
  marketplace,
}) => {
  for (const email of ['sophie@velmaro.test', 'nobody@velmaro.test']) {
    await address(page).fill(email);
    await send(page).click();
    await expect(page.getByRole('status')).toHaveText(
      'Si un compte existe pour cette adresse, vous allez recevoir un e-\u2060mail.',
    );
    await expect(address(page)).toHaveValue('');
  }
  expect(await marketplace.getRequests('/api/v1/auth/password')).toHaveLength(2);
});

test('after a refusal, the address stays in the field and the next try works', async ({
  page,
  marketplace,
}) => {
  await send(page).click();
  await expect(page.getByText('Ce champ est requis')).toBeVisible();

  await marketplace.control('POST', '/answers', { path: '/api/v1/auth/password', status: 429, body: {} });
  await address(page).fill('sophie@velmaro.test');
  await address(page).press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Veuillez réessayer dans quelques secondes.');
  await expect(address(page)).toHaveValue('sophie@velmaro.test');

  await send(page).click();
  await expect(page.getByRole('status')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});
