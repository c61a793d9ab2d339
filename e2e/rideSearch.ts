import type { Page } from '@playwright/test';
import { expect, type Marketplace } from './marketplace';

export async function openSearch(page: Page, marketplace: Marketplace) {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/');
  await expect(page.getByText('320 annonces')).toBeVisible();
}

/** The button with the number of rides, which expands and collapses the list. */
export function getCount(page: Page) {
  return page.getByRole('button', { name: /^\d+ annonces$/ });
}

export async function getSearches(marketplace: Marketplace) {
  return (await marketplace.getRequests('/api/v1/rides/search')).map(({ body }) => body);
}

/** Swipes over the list from one height to another. `look` runs before the finger is lifted. */
export async function swipe(page: Page, from: number, to: number, look?: () => Promise<void>) {
  // A trial click waits until the list has stopped moving.
  await getCount(page).click({ trial: true });
  const browser = await page.context().newCDPSession(page);
  const touch = (type: string, y?: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type: type as 'touchStart',
      touchPoints: y === undefined ? [] : [{ x: 150, y }],
    });
  const steps = 12;
  await touch('touchStart', from);
  for (let step = 1; step <= steps; step += 1) {
    await touch('touchMove', from + ((to - from) * step) / steps);
    // Wait for a frame after each move: a busy browser could otherwise handle the end of the touch before its moves.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await look?.();
  await touch('touchEnd');
}

/** Opens the search criteria by the button in the header, whose name is the current search. */
export async function openCriteria(page: Page) {
  await page.getByRole('button', { name: /^Rechercher une ville|→|^Autour de/ }).click();
  await expect(page.getByRole('heading', { name: 'Ma recherche' })).toBeVisible();
}

/** Chooses a place for the field with that label, by typing its name. */
export async function choosePlace(page: Page, label: string, name: string) {
  await page.getByRole('button', { name: `${label} :` }).click();
  await page.getByRole('textbox', { name: 'Saisissez une adresse' }).fill(name);
  await page.getByRole('button', { name: `${name}, France`, exact: true }).click();
}
