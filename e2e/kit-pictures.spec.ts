import type { Page } from '@playwright/test';
import { openGallery } from './gallery';
import { expect, test } from './marketplace';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** A small SVG image, padded to the given size in bytes. */
function picture(name: string, mimeType: string, size: number) {
  const svg =
    '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"><rect width="9" height="9"/></svg>';
  return { name, mimeType, buffer: Buffer.from(svg.padEnd(size)) };
}

async function choose(page: Page, name: string, files: ReturnType<typeof picture>[]) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, name).click();
  await (await chooser).setFiles(files);
}

test('of six chosen photos, the first five are added with their names and types', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Pictures');
  await button(page, 'Ajouter une photo').click();
  const files = [1, 2, 3, 4, 5, 6].map((n) => picture(`Vélo ${n}.svg`, 'image/svg+xml', n * 2000));
  await choose(page, 'Choisir depuis ma galerie', files);

  await expect(page.getByText('Vous ne pouvez pas ajouter plus de 5 photos par objet')).toBeVisible();
  await expect(page.getByTestId('files').locator('div')).toHaveText(
    [2, 4, 6, 8, 10].map((size) => `Vélo ${size / 2}.svg, image/svg+xml, ${size} Ko`),
  );
});

test('a photo can be replaced and removed; one that is too large is refused with a message', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Pictures');
  await button(page, 'Ajouter une photo').click();
  await choose(page, 'Prendre une nouvelle photo', [picture('huge.jpg', 'image/jpeg', 1_000_001)]);
  await expect(page.getByText('la taille maximum autorisée est de 1 Mo')).toBeVisible();

  await button(page, 'Ajouter une photo').click();
  await choose(page, 'Choisir depuis ma galerie', [picture('old.png', 'image/png', 1000)]);
  await button(page, 'Photo ajoutée').click();
  await choose(page, 'Remplacer cette image', [picture('new.png', 'image/png', 1000)]);
  await expect(page.getByTestId('files')).toHaveText('new.png, image/png, 1 Ko');

  await button(page, 'Photo ajoutée').click();
  await button(page, 'Supprimer cette image').click();
  await expect(page.getByTestId('files')).toBeEmpty();
  // The page takes presses again after the sheet has closed.
  await button(page, 'Ajouter une photo').click();
  await expect(button(page, 'Choisir depuis ma galerie')).toBeInViewport();
});
