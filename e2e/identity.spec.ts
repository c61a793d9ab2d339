import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { expect, test } from './marketplace';

const toPicture = (buffer: Buffer) => ({ name: 'passeport.png', mimeType: 'image/png', buffer });

/** A photo of more than 7 MB, which the app makes smaller before the server's limits apply. */
const PHOTO = toPicture(Buffer.concat([readFileSync('docs/app.png'), Buffer.alloc(7_000_000)]));

/** A file that the app cannot make smaller, because it is no picture. */
const createUnreadable = (size: number) => toPicture(Buffer.alloc(size));

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

async function pick(page: Page, ...pictures: ReturnType<typeof toPicture>[]) {
  await button(page, 'Ajouter une photo').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choisir depuis ma galerie').click();
  await (await chooser).setFiles(pictures);
}

test('a professional carrier can make offers only after a valid identity document', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'nora@velmaro.test');
  await page.goto('/ride/fauteuil-en-cuir-1001');
  await button(page, 'Me proposer').click();
  await expect(page.getByRole('dialog')).toBeInViewport();

  const alert = page.getByRole('alert');
  await page.goto('/infos');
  await button(page, /^Informations personnelles/).click();
  await pick(page, createUnreadable(31_999));
  await expect(page.getByText('la taille minimum autorisée est de 32 Ko')).toBeVisible();
  await pick(page, createUnreadable(7_000_001));
  await expect(page.getByText('la taille maximum autorisée est de 7 Mo')).toBeVisible();
  await expect(button(page, 'Photo ajoutée')).toHaveCount(0);

  await pick(page, createUnreadable(32_000));
  await expect(button(page, 'Photo ajoutée')).toHaveCount(1);
  await button(page, 'Enregistrer').click();
  await expect(page.getByText('est invalide')).toBeInViewport();
  await button(page, 'Photo ajoutée').click();
  await button(page, 'Supprimer').click();

  await pick(page, PHOTO);
  await expect(button(page, 'Photo ajoutée')).toHaveCount(1);
  // Browsers repeat a dropped request on each open connection, so drop many.
  await marketplace.control('POST', '/answers', {
    method: 'POST',
    path: '/api/v1/documents',
    drop: true,
    times: 50,
  });
  await button(page, 'Enregistrer').click();
  const failure = alert.filter({ hasText: 'Une erreur' });
  await expect(failure).toBeVisible();
  // The error message makes the footer higher: the end of the form must still scroll above the footer.
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, 10_000);
  const getEdge = async () => {
    const last = await button(page, 'Ajouter une photo').boundingBox();
    return last && last.y + last.height;
  };
  await expect.poll(getEdge).toBeLessThan((await failure.boundingBox())?.y ?? 0);
  await marketplace.control('DELETE', '/answers');
  await button(page, 'Enregistrer').click();
  await expect(page.getByText('Vos informations ont bien été enregistrées.')).toBeVisible();
  // The menu item no longer has the mark for missing documents.
  await expect(page.getByRole('button', { name: 'Informations personnelles', exact: true })).toBeVisible();
  const [sent] = (await marketplace.getRequests('/api/v1/documents')).slice(-1);
  expect(JSON.stringify(sent?.body)).toContain('passeport.jpeg');

  const decide = async (decision: object) => {
    const documentId = await page.evaluate(() => {
      const { state } = JSON.parse(localStorage.getItem('application-state') ?? '{}');
      return state.profile.documents.at(-1).id;
    });
    await marketplace.control('PATCH', `/documents/${documentId}`, decision);
    await page.goto('/personal-informations');
  };
  await page.goto('/personal-informations');
  await expect(page.getByText('En cours de validation')).toBeVisible();
  await expect(button(page, 'Ajouter une photo')).toHaveCount(0);

  for (const [deny_reason, text, deny_reason_content] of [
    ['DOCUMENT_UNREADABLE', 'le document est illisible'],
    ['do_not_match_user_data', 'Modifiez ces informations et soumettez à nouveau le document.'],
    ['other', 'La photo montre un chat.', 'La photo montre un chat.'],
    ['something_new', 'vous pouvez nous contacter par e-\u2060mail'],
  ]) {
    await decide({ state: 'failed', deny_reason, deny_reason_content });
    await expect(page.getByText(text!)).toBeVisible();
    await expect(button(page, 'Ajouter une photo')).toBeVisible();
  }

  await decide({ state: 'succeeded' });
  await expect(page.getByText('Validé', { exact: true })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Prénom' })).not.toBeEditable();
  await page.goto('/ride/fauteuil-en-cuir-1001');
  await button(page, 'Me proposer').click();
  await expect(page.getByRole('textbox')).not.toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the error for too many photos shows above the footer, not behind it', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'lea@velmaro.test');
  await page.goto('/personal-informations');
  await pick(page, ...Array.from({ length: 4 }, () => PHOTO));
  await expect(button(page, 'Photo ajoutée')).toHaveCount(4);
  const getBottom = async () => {
    const message = await page.getByText('3 fichiers maximum').boundingBox();
    return message && message.y + message.height;
  };
  await expect.poll(getBottom).toBeLessThan((await button(page, 'Enregistrer').boundingBox())?.y ?? 0);
});
