import type { Page } from '@playwright/test';
import type { Marketplace } from './marketplace';

/** Opens a screen of the developers' gallery. */
export async function openGallery(page: Page, marketplace: Marketplace, screen: string): Promise<void> {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Informations utiles' }).click();
  await page.getByRole('link', { name: 'Voir les informations techniques' }).click();
  await page.getByRole('button', { name: 'Dev screen' }).click();
  await page.getByRole('button', { name: screen, exact: true }).click();
}
