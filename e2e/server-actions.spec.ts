/*
 * Presses a confirmation whose request the server refuses, and checks where the refusal shows: in
 * the sheet while it is open, otherwise on the page. Both tests set the delayed answer before the
 * press, and the delay leaves time for a second press or for closing the sheet.
 */
import { openGallery } from './gallery';
import { expect, test } from './marketplace';

const EMAIL_CHECK = { method: 'POST', path: '/api/v1/checkers/email' };

test('a double press on a confirmation sends one request; a refusal shows in the sheet and can be retried', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Sheets');
  const refusal = { error: 'Trop tard, quelqu’un a été plus rapide.' };
  // The answer applies to one request, so the retry below reaches the normal one. The delay keeps
  // the first request pending during the double press.
  await marketplace.control('POST', '/answers', {
    ...EMAIL_CHECK,
    status: 422,
    delay_ms: 1500,
    body: refusal,
  });
  await page.getByRole('button', { name: 'Confirmation by the server' }).click();
  // The title contains a word joiner, an invisible character that keeps the hyphenated word on one
  // line.
  const sheet = page.getByRole('dialog', { name: 'Êtes-\u2060vous sûr ?' });
  const confirm = sheet.getByRole('button', { name: 'Confirmer' });

  await confirm.dblclick();
  await expect(confirm).toHaveAttribute('aria-busy', 'true');
  await expect(sheet.getByRole('alert')).toHaveText(refusal.error);
  // One match on the whole page means that no toast repeats the refusal.
  await expect(page.getByText(refusal.error)).toHaveCount(1);
  expect(await marketplace.getRequests(EMAIL_CHECK.path)).toHaveLength(1);

  await confirm.click();
  await expect(sheet).toHaveCount(0);
  await expect(page.getByTestId('events')).toHaveText('the server agrees');
  expect(await marketplace.getRequests(EMAIL_CHECK.path)).toHaveLength(2);
});

test('a refusal that arrives after its sheet has closed shows in a toast', async ({ page, marketplace }) => {
  await openGallery(page, marketplace, 'Sheets');
  // The complete sentence from `full_messages` must show, not the fragment kept under `email`.
  const body = { errors: { email: ['est déjà prise'], full_messages: ['Votre adresse est déjà prise'] } };
  await marketplace.control('POST', '/answers', { ...EMAIL_CHECK, status: 422, delay_ms: 3000, body });
  await page.getByRole('button', { name: 'Confirmation by the server' }).click();
  await page.getByRole('button', { name: 'Confirmer' }).click();
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('Votre adresse est déjà prise')).toBeVisible();
});
