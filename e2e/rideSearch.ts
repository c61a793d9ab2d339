import type { Page } from '@playwright/test';
import { expect, type Marketplace } from './marketplace';

export async function openSearch(page: Page, marketplace: Marketplace) {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/');
  await expect(page.getByText('320 annonces')).toBeVisible();
}

/** The line above the rides, which opens the list and closes it. */
export function getCount(page: Page) {
  return page.getByRole('button', { name: /^\d+ annonces$/ });
}

export async function getSearches(marketplace: Marketplace) {
  return (await marketplace.getRequests('/api/v1/rides/search')).map(({ body }) => body);
}

/** A finger that moves over the list in a straight line; before it leaves, there may be something to see. */
export async function swipe(page: Page, from: number, to: number, look?: () => Promise<void>) {
  // Until the list stands still.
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
    // No finger is quicker than the screen: a busy browser would take it for gone before it has moved.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await look?.();
  await touch('touchEnd');
}

/** Opens the criteria from the header, whatever it says. */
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
