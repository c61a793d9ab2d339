import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { expect, type Marketplace } from './marketplace';

const photo = { name: 'photo.png', mimeType: 'image/png', buffer: readFileSync('assets/favicon.png') };

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
export const next = (page: Page) => button(page, 'Suivant').click();

export async function openWizard(page: Page, marketplace: Marketplace) {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  // `rideType` in a link must not open the wizard for prepaid rides.
  await page.goto('/publish-regular-ride?rideType=prePaid');
  await expect(page.getByText('Créez une nouvelle demande de livraison')).toBeVisible();
}

export async function goOnWithDraft(page: Page) {
  await page.reload();
  await button(page, 'Reprendre mon annonce').click();
  await expect(page.getByText('Reprendre votre progression ?')).toBeHidden();
}

export async function nameObject(page: Page, title: string, choice: string | RegExp) {
  await button(page, /^Nom d'objet/)
    .last()
    .click();
  await page.getByRole('textbox', { name: /Guitare/ }).fill(title);
  await button(page, choice).click();
}

export async function addPhotos(page: Page, count: number) {
  await button(page, 'Ajouter une photo').last().click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choisir depuis ma galerie').click();
  await (await chooser).setFiles(Array.from({ length: count }, () => photo));
}

/** The number of photos that are stored with the draft and survive a reload. */
export function countKeptPhotos(page: Page): Promise<number> {
  return page.evaluate(async () => (await (await caches.open('kept-photos')).keys()).length);
}

export async function chooseEnds(page: Page, towns = ['Lyon', 'Paris']) {
  for (const [index, town] of towns.entries()) {
    await button(page, /^Ville ou adresse :/)
      .nth(index)
      .click();
    await page.getByRole('textbox', { name: 'Saisissez une adresse' }).fill(town);
    await button(page, new RegExp(`^${town}, France$`)).click();
    await expect(button(page, `Ville ou adresse : ${town}, France`)).toBeVisible();
  }
}

export async function chooseDay(page: Page) {
  await button(page, /^Quand la livraison/).click();
  await button(page, 'Mois suivant').click();
  await button(page, /15 février/).click();
  await button(page, 'Valider').last().click();
}
