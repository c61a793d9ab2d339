import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';

const UBOS = '/api/v1/companies/*/ubos';

async function openCompany(page: Page) {
  await page.goto('/infos');
  await page.getByRole('button', { name: 'Informations de mon entreprise' }).click();
  await expect(page.getByRole('heading', { name: 'Informations générales' })).toBeVisible();
}

const save = async (page: Page) => {
  await page.getByRole('button', { name: 'Enregistrer' }).click();
  await page.getByRole('button', { name: 'Oui, je confirme' }).click();
};

test('if saving a company fails halfway, the next try does not repeat what was already saved', async ({
  page,
  marketplace,
}) => {
  await marketplace.control('PATCH', '/companies/1', { declaration_state: 'refused' });
  await marketplace.signIn(page, 'marc@velmaro.test');
  await openCompany(page);
  const second = page.getByRole('group', { name: 'Actionnaire #2' });
  await page.getByRole('textbox', { name: 'Adresse', exact: true }).first().fill('7 quai des Chartrons');
  await second.getByRole('button', { name: /Supprimer/ }).click();
  await expect(second).toHaveCount(0);

  await marketplace.control('POST', '/answers', {
    method: 'DELETE',
    path: `${UBOS}/*`,
    status: 422,
    body: { error: 'Cet actionnaire ne peut pas être supprimé.' },
  });
  await save(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('alert')).toHaveText('Cet actionnaire ne peut pas être supprimé.');
  await save(page);
  await expect(
    page.getByText('Les informations de votre entreprise ont bien été enregistrées.'),
  ).toBeVisible();
  expect(await marketplace.getRequests('/api/v1/companies/*')).toHaveLength(1);

  await openCompany(page);
  await expect(page.getByText('Déclaration soumise')).toBeVisible();
  await expect(page.getByRole('group', { name: /Actionnaire/ })).toHaveCount(1);
});

test('company documents need a valid expiry date; after a failure, only the missing one is sent again', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'nora@velmaro.test');
  await page.goto('/infos');
  await page.getByRole('button', { name: 'Documents professionnels' }).click();
  const expiryDate = page.getByRole('textbox', { name: 'Date d’expiration' });
  await expiryDate.fill('31/02/2030');
  await page.getByRole('button', { name: 'Enregistrer' }).click();
  await expect(page.getByText('Date non valide')).toBeVisible();
  await expiryDate.fill('31/12/2030');

  const pick = async (index: number, name: string) => {
    await page.getByRole('button', { name: 'Sélectionner un document' }).nth(index).click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('dialog').getByRole('button', { name: 'Sélectionner un document' }).click();
    const buffer = Buffer.from(`%PDF-1.4\n${'%'.repeat(2000)}\n%%EOF`);
    await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer });
    await expect(page.getByText(name)).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await pick(1, 'licence.pdf');
  await pick(2, 'assurance.pdf');

  // The first control delays the upload of the licence. The second one makes the upload of the insurance fail.
  const upload = { method: 'POST', path: '/api/v1/documents' };
  await marketplace.control('POST', '/answers', { ...upload, delay_ms: 1 });
  await marketplace.control('POST', '/answers', { ...upload, status: 500 });
  await page.getByRole('button', { name: 'Enregistrer' }).click();
  await expect(page.getByRole('alert')).toContainText('Une erreur');
  await expect(page.getByText('En cours de validation')).toHaveCount(1);
  await expect(expiryDate).toHaveCount(0);
  await page.getByRole('button', { name: 'Enregistrer' }).click();
  await expect(page.getByText('Vos documents ont bien été enregistrés.')).toBeVisible();
  expect(await marketplace.getRequests('/api/v1/documents')).toHaveLength(3);

  await page.getByRole('button', { name: 'Documents professionnels' }).click();
  await expect(page.getByText('En cours de validation')).toHaveCount(2);
});
