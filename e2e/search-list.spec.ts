import type { Locator, Page } from '@playwright/test';
import { ARMCHAIR } from '../src/testing/seed';
import { expect, test } from './marketplace';
import { getCount, openSearch, swipe } from './rideSearch';

test('scrolling down the list shows every ride once', async ({ page, marketplace }) => {
  const pages: number[] = [];
  const rides: { id: number; title: string }[] = [];
  page.on('response', async (response) => {
    if (!response.url().endsWith('/rides/search')) return;
    const { page: number } = response.request().postDataJSON();
    // Skip the map's own request for the first page.
    if (pages.includes(number)) return;
    pages.push(number);
    rides.push(...(await response.json()).rides);
  });
  await openSearch(page, marketplace);
  await swipe(page, 760, 200);
  await expect(getCount(page)).toHaveAttribute('aria-expanded', 'true');

  const cards = await readToEnd(page);
  expect(new Set(rides.map(({ id }) => id)).size).toBe(320);
  expect(cards.map((text, index) => text.startsWith(rides[index]?.title ?? '-'))).toEqual(
    Array(320).fill(true),
  );
  expect(pages).toEqual([1, 2, 3]);
});

test('a press on the list while it is still moving expands it', async ({ page, marketplace }) => {
  await openSearch(page, marketplace);
  // Dispatch the event, because `click()` would wait until the list has stopped moving.
  await getCount(page).dispatchEvent('click');
  await expect(page.getByRole('button', { name: /^Fauteuil en cuir/ })).toBeInViewport();
  await expect(getCount(page)).toHaveAttribute('aria-expanded', 'true');
});

test('after a ride was opened, it is marked as seen and the list keeps its scroll position', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await getCount(page).click();
  await page.mouse.move(195, 500);
  const card = page
    .getByRole('button', { name: /^Carton de livres/ })
    // The pins on the map have the same accessible name as the cards, but not this text.
    .filter({ has: page.getByText(/^Carton de livres$/) })
    .first();
  // Scroll until the card is rendered.
  const findCard = () =>
    expect(async () => {
      if (!(await card.isVisible())) await page.mouse.wheel(0, 500);
      await expect(card).toBeVisible({ timeout: 300 });
      // The list may still be scrolling past the card.
      await card.scrollIntoViewIfNeeded({ timeout: 1000 });
    }).toPass();
  await findCard();
  await card.scrollIntoViewIfNeeded();
  const unseenColour = await getTitleColour(card);
  const place = await card.boundingBox();

  await card.click();
  await expect(page.getByRole('heading', { name: 'Carton de livres' })).toBeVisible();
  // The title renders from the cache, but a ride is marked as seen only once the rest has loaded.
  await expect(page.getByText(/^Réf\. \d+$/)).toBeVisible();
  await page.goBack();
  await expect(card).toBeVisible();
  expect(await card.boundingBox()).toEqual(place);
  await expect.poll(() => getTitleColour(card)).not.toBe(unseenColour);

  // The list is still expanded after a reload.
  await page.reload();
  await expect(getCount(page)).toHaveAttribute('aria-expanded', 'true');
  await expect(page.getByRole('button', { name: /^Fauteuil en cuir/ })).toBeInViewport();
  await expect(async () => {
    await findCard();
    expect(await getTitleColour(card)).not.toBe(unseenColour);
  }).toPass();
});

test('the list refreshes when it is pulled down and by a button, and collapses when its first line is pulled', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await getCount(page).click();
  await expect(page.getByRole('button', { name: /^Fauteuil en cuir/ })).toBeInViewport();

  await marketplace.control('PATCH', `/rides/${ARMCHAIR.rideId}`, { state: 'standby' });
  await swipe(page, 300, 450);
  await expect(getCount(page)).toHaveText('319 annonces');
  await marketplace.control('PATCH', `/rides/${ARMCHAIR.rideId}`, { state: 'published' });
  await page.getByRole('button', { name: 'Actualiser' }).click();
  await expect(getCount(page)).toHaveText('320 annonces');
  // The list must be at its top, where the republished ride is.
  await expect(getCount(page)).toBeInViewport();

  await swipe(page, 160, 500);
  await expect(getCount(page)).toHaveAttribute('aria-expanded', 'false');
});

/** Scrolls to the end of the list and returns the texts of all its cards, from first to last. */
function readToEnd(page: Page): Promise<string[]> {
  return page.getByRole('dialog').evaluate(async (list) => {
    const scroller = [...list.querySelectorAll('*')].find(
      ({ scrollHeight, clientHeight }) => clientHeight > 0 && scrollHeight > 2 * clientHeight,
    );
    if (!scroller) throw new Error('The list does not scroll');
    const cards = new Map<number, string>();
    const isAtEnd = () => scroller.scrollTop + scroller.clientHeight > scroller.scrollHeight - 2;
    do {
      scroller.scrollTop += 400;
      await new Promise((resolve) => setTimeout(resolve, 50));
      const buttons = '[role=button]:not([aria-expanded], [aria-label], [aria-hidden=true] *)';
      for (const card of scroller.querySelectorAll(buttons)) {
        const top = Math.round(card.getBoundingClientRect().top + scroller.scrollTop);
        if (card.textContent) cards.set(top, card.textContent);
      }
    } while (!isAtEnd() || list.querySelector('[role=progressbar]'));
    return [...cards].sort(([top], [otherTop]) => top - otherTop).map(([, text]) => text);
  });
}

function getTitleColour(card: Locator): Promise<string> {
  return card
    .getByText(/^Carton de livres$/)
    .evaluate((title) => getComputedStyle(title).color, undefined, { timeout: 2000 });
}

test('a swipe expands the list also with reduced motion', async ({ page, marketplace }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openSearch(page, marketplace);
  await swipe(page, 760, 200);
  await expect(getCount(page)).toHaveAttribute('aria-expanded', 'true');
});
