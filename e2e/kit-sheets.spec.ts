import type { Page } from '@playwright/test';
import { openGallery } from './gallery';
import { expect, test } from './marketplace';

const sheet = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Heights in pixels from the top, just above each sheet, at which the page behind them is blank. */
const [ABOVE_FIRST, ABOVE_SECOND] = [490, 600];

test('the first sheet returns when the second closes, and a button’s action runs after its sheet has closed', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Sheets');
  await button(page, 'Regular').click();
  // Press the button while the first sheet is still opening.
  await button(page, 'Open the second').click();
  await expect(sheet(page, 'Second')).toBeInViewport({ ratio: 1 });
  await expect(sheet(page, 'First')).toHaveCount(0);
  await button(page, 'Back to the first').click();
  await expect(sheet(page, 'First')).toBeInViewport();

  // The second sheet is lower than the first. The dimmed page must show above it, and not the first sheet.
  const getColor = (y: number) => page.screenshot({ clip: { x: 200, y, width: 4, height: 4 } });
  const dimmed = await getColor(ABOVE_FIRST);
  expect(await getColor(ABOVE_SECOND)).not.toEqual(dimmed);
  await button(page, 'Open the second').click();
  await expect.poll(() => getColor(ABOVE_SECOND)).toEqual(dimmed);
  await button(page, 'Back to the first').click();

  await button(page, 'Toast').click();
  await page.getByText('Above all sheets').click();
  await expect(page.getByText('Above all sheets')).toHaveCount(0);

  await button(page, 'Close').dblclick();
  await expect(page.getByTestId('events')).toHaveText(
    'second closed, second closed, first closed, then this',
  );
});

test('sheets report that they have closed also with reduced motion', async ({ page, marketplace }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openGallery(page, marketplace, 'Sheets');
  await button(page, 'Regular').click();
  await button(page, 'Close').click();
  await expect(page.getByTestId('events')).toHaveText('first closed, then this');
  await expect(sheet(page, 'First')).toHaveCount(0);
});

test('the focus stays in the topmost sheet, and Escape closes only that one', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Sheets');
  await button(page, 'Regular').press('Enter');
  await expect(sheet(page, 'First')).toBeInViewport();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Open the second')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(sheet(page, 'Second')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(sheet(page, 'First')).toBeInViewport();
  await expect(button(page, 'Open the second')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(sheet(page, 'First')).toHaveCount(0);
  await expect(button(page, 'Regular')).toBeFocused();
});

test('a press outside closes a sheet, unless it is the second of a double press that opened it', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Sheets');
  await button(page, 'Regular').tap({ trial: true });
  const { x, y } = (await button(page, 'Regular').boundingBox())!;
  // Send both taps at once, because on a busy machine they would be too far apart for a double press.
  await Promise.all([page.touchscreen.tap(x + 10, y + 10), page.touchscreen.tap(200, 100)]);
  await expect(sheet(page, 'First')).toBeInViewport({ ratio: 0.9 });
  await expect(async () => {
    await page.touchscreen.tap(200, 100);
    await expect(sheet(page, 'First')).toHaveCount(0, { timeout: 500 });
  }).toPass();
});

test('a blocked sheet ignores Escape, back button and presses outside; after it, the back button works again', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Sheets');
  await button(page, 'Blocked').click();
  await expect(sheet(page, 'Blocked')).toBeInViewport();
  await page.keyboard.press('Escape');
  await page.goBack();
  await page.mouse.click(200, 100);
  await page.goBack();
  await expect(button(page, 'Close')).toBeInViewport();
  await expect(page.getByTestId('events')).toBeEmpty();

  await button(page, 'Close').click();
  await expect(page.getByTestId('events')).toHaveText('blocked closed');
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Dev Menu' })).toBeVisible();
});

test('the back button closes only the topmost sheet', async ({ page, marketplace }) => {
  await openGallery(page, marketplace, 'Sheets');
  await button(page, 'Regular').click();
  await button(page, 'Open the second').click();
  await expect(sheet(page, 'Second')).toBeInViewport({ ratio: 1 });
  await page.goBack();
  await expect(sheet(page, 'Second')).toHaveCount(0);
  await expect(sheet(page, 'First')).toBeInViewport();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(button(page, 'Regular')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Dev Menu' })).toBeVisible();
});

test('a sheet closes when its screen is left', async ({ page, marketplace }) => {
  await openGallery(page, marketplace, 'Sheets');
  await button(page, 'Blocked').click();
  await expect(page.getByRole('dialog')).toBeInViewport();
  await button(page, 'Leave the screen').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await button(page, 'Sheets').click();
  await expect(button(page, 'Regular')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Dev Menu' })).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Dev screen')).toBeVisible();
});

test('Escape closes a sheet from a field in which something was typed', async ({ page, marketplace }) => {
  await openGallery(page, marketplace, 'Sheets');
  await button(page, 'Delayed, with a text field').click();
  await page.getByRole('textbox', { name: 'Message' }).fill('Bonjour');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a mouse wheel scrolls the list in a sheet to its end', async ({ page, marketplace }) => {
  await openGallery(page, marketplace, 'Sheets');
  await button(page, 'Scrolling').click();
  // `hover` waits until the sheet has stopped moving, at half the height of the screen.
  await page.getByText('Line 3', { exact: true }).hover();
  await page.mouse.wheel(0, 5000);
  await expect(page.getByText('Line 50', { exact: true })).toBeInViewport({ ratio: 0.8 });
});

test('a sheet that is taller than the screen scrolls to its last button', async ({ page, marketplace }) => {
  await openGallery(page, marketplace, 'Sheets');
  await page.setViewportSize({ width: 320, height: 260 });
  await button(page, 'Regular').click();
  await expect(page.getByRole('heading', { name: 'First' })).toBeInViewport({ ratio: 1 });
  await page.getByRole('heading', { name: 'First' }).hover();
  await page.mouse.wheel(0, 5000);
  await expect(button(page, 'Close')).toBeInViewport({ ratio: 1 });
});

test('a sheet stays open when the row that opened it is removed; expanded rows stay so while scrolling', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Lists');
  await button(page, 'More').nth(1).click();
  await expect(page.getByText('What card 2 unfolds')).toBeVisible();

  await button(page, 'Actions on card 1').click();
  await button(page, 'Remove').click();
  await expect(button(page, 'Actions on card 1')).toHaveCount(0);
  await expect(sheet(page, 'Card 1')).toBeInViewport();
  await expect(page.getByText('Card 1 is gone')).toBeVisible();
  await expect(sheet(page, 'Card 1')).toHaveCount(0);

  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 5000);
  await expect(page.getByText('Card 45', { exact: true })).toBeVisible();
  await expect(page.getByText(/What card/)).toHaveCount(0);
  await page.mouse.wheel(0, -5000);
  await expect(page.getByText('What card 2 unfolds')).toBeVisible();
});
