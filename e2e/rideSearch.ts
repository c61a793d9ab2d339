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

/** The bodies of all searches so far, oldest first. */
export async function getSearches(marketplace: Marketplace): Promise<Record<string, unknown>[]> {
  const response = await fetch(`${marketplace.url}/sandbox/requests?path=/api/v1/rides/search`);
  const requests = (await response.json()) as { body: Record<string, unknown> }[];
  return requests.map(({ body }) => body);
}

/** A finger that moves over the screen in a straight line. */
export async function swipe(page: Page, from: number, to: number) {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: string, y?: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type: type as 'touchStart',
      touchPoints: y === undefined ? [] : [{ x: 150, y }],
    });
  const steps = 12;
  await touch('touchStart', from);
  for (let step = 1; step <= steps; step += 1) await touch('touchMove', from + ((to - from) * step) / steps);
  await touch('touchEnd');
}
