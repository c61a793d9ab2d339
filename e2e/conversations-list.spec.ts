import type { Page } from '@playwright/test';
import { COMMODE_AND_TOM, GUITAR } from '../src/testing/seed';
import { expect, getConversationPath, type Marketplace, test } from './marketplace';

const getRow = (page: Page, ride: string) => page.getByRole('button', { name: new RegExp(`${ride} de `) });

const openList = (marketplace: Marketplace) =>
  marketplace.openAs('sophie@velmaro.test', '/conversations-list');

/** Drags a row to the left by a part of its width. */
async function swipe(page: Page, ride: string, part: number) {
  const row = getRow(page, ride);
  await row.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await row.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const [start, line] = [x + width - 5, y + height / 2];
  await page.mouse.move(start, line);
  await page.mouse.down();
  await page.mouse.move(start - part * width, line, { steps: 40 });
  await page.mouse.up();
}

test('a long swipe deletes a conversation, which comes back if the server refuses', async ({
  marketplace,
}) => {
  const page = await openList(marketplace);
  await swipe(page, 'Vélo de ville', 0.7);
  const row = getRow(page, 'Vélo de ville');
  await expect.poll(async () => (await row.boundingBox())?.x).toBe(0);

  await marketplace.control('POST', '/answers', {
    method: 'DELETE',
    path: '/api/v1/rides/*/conversations/*/trash',
    status: 422,
    body: { error: 'Non.' },
  });
  await swipe(page, 'Vélo de ville', 0.9);
  await expect(page.getByText(/^Une erreur est survenue. Veuillez réessayer/)).toBeVisible();
  await expect.poll(async () => (await row.boundingBox())?.x).toBe(0);

  await swipe(page, 'Vélo de ville', 0.9);
  await expect(page.getByText('La conversation a été supprimée.')).toBeVisible();
  await expect(row).toHaveCount(0);
  // The next row moves up without being swiped aside, and can be opened.
  expect((await getRow(page, 'Déménagement 30 m³').boundingBox())?.x).toBe(0);
  await getRow(page, 'Déménagement 30 m³').click();
  await expect(page.getByRole('textbox', { name: 'Écrire un message' })).toBeVisible();
});

test('selected conversations are deleted together, except those that a filter hides', async ({
  marketplace,
}) => {
  const page = await openList(marketplace);
  const tick = (ride: string) => page.getByRole('checkbox', { name: new RegExp(`${ride} de `) });

  await getRow(page, 'Guitare folk').click({ delay: 700 });
  await expect(tick('Guitare folk')).toBeChecked();
  await tick('Valise').click();
  await tick('Étagère').click();
  await page.getByRole('radio', { name: 'Livraisons en cours' }).click();
  await expect(tick('Valise')).toHaveCount(0);
  await page.getByRole('button', { name: 'Supprimer' }).click();
  await expect(page.getByText('Les conversations ont été supprimées.')).toBeVisible();

  expect(
    (await marketplace.getRequests('/api/v1/conversations/batch_trash')).map(({ body }) => body),
  ).toEqual([{ conversation_ids: [5008, 5009] }]);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await page.getByRole('radio', { name: 'Supprimées' }).click();
  await expect(getRow(page, 'Guitare folk')).toBeVisible();
  await expect(getRow(page, 'Étagère')).toBeVisible();
  await expect(getRow(page, 'Valise')).toHaveCount(0);

  // Deleted conversations can be neither swiped away nor selected.
  await swipe(page, 'Guitare folk', 0.9);
  await expect.poll(async () => (await getRow(page, 'Guitare folk').boundingBox())?.x).toBe(0);
  expect(await marketplace.getRequests('/api/v1/rides/*/conversations/*/trash')).toEqual([]);
  await getRow(page, 'Étagère').click({ delay: 700 });
  await expect(tick('Étagère')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Supprimer' })).toHaveCount(0);
});

test('the list can be searched, and shows new messages as they arrive', async ({ marketplace }) => {
  const page = await openList(marketplace);
  await expect(getRow(page, 'Valise')).toBeAttached();
  await page.getByRole('searchbox').fill('commode');
  await expect(getRow(page, 'Valise')).toHaveCount(0);
  await expect(getRow(page, 'Commode ancienne')).toHaveCount(3);

  const tom = await marketplace.openAs('tom@velmaro.test', getConversationPath(COMMODE_AND_TOM));
  await tom.getByRole('textbox', { name: 'Écrire un message' }).fill('Toujours là ?');
  await tom.getByRole('button', { name: 'Envoyer' }).click();
  await expect(getRow(page, 'Commode ancienne').filter({ hasText: 'Toujours là ?' })).toBeInViewport();
});

test('a tablet shows list and conversation side by side; a message in another one does not switch to it', async ({
  marketplace,
}) => {
  const page = await marketplace.openAs('sophie@velmaro.test', '/');
  await page.setViewportSize({ width: 1024, height: 768 });
  await page.evaluate(() => localStorage.setItem('operating-system', 'ios'));
  await page.goto(getConversationPath(GUITAR));
  await expect(page.getByText('Petite question : il y a un ascenseur ?').last()).toBeVisible();
  const title = page.getByRole('heading', { name: 'Karim Benali' });
  await expect(title).toBeVisible();

  const tom = await marketplace.openAs('tom@velmaro.test', getConversationPath(COMMODE_AND_TOM));
  await tom.getByRole('textbox', { name: 'Écrire un message' }).fill('Toujours là ?');
  await tom.getByRole('button', { name: 'Envoyer' }).click();
  const row = getRow(page, 'Commode ancienne').filter({ hasText: 'Toujours là ?' });
  await expect(row).toBeInViewport();
  await expect(title).toBeVisible();

  await row.click();
  await expect(page.getByRole('heading', { name: 'Tom G.' })).toBeVisible();
});
