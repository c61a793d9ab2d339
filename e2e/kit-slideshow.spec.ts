import type { Page } from '@playwright/test';
import { openGallery } from './gallery';
import { expect, test } from './marketplace';

type Point = [x: number, y: number];

/** Moves one or more fingers, each in a straight line. Returns a function that lifts them. */
async function touch(page: Page, ...fingers: { from: Point; to: Point }[]) {
  const client = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', progress: number) =>
    client.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        type === 'touchEnd'
          ? []
          : fingers.map(({ from, to }, id) => ({
              id,
              x: from[0] + progress * (to[0] - from[0]),
              y: from[1] + progress * (to[1] - from[1]),
            })),
    });
  await send('touchStart', 0);
  for (let step = 1; step <= 10; step += 1) await send('touchMove', step / 10);
  return () => send('touchEnd', 1);
}

test('photos open at the pressed one, change by swipe and arrow key, and zoom with two fingers', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'SlideShow');
  await page.getByRole('button', { name: 'Picture 2' }).click();
  const viewer = page.getByRole('dialog');
  const position = (text: string) => viewer.getByRole('img', { name: text, exact: true });
  await expect(position('2 / 3')).toBeVisible();
  await expect(viewer).toBeFocused();
  // Wait until the photos have stopped moving, because a touch would interrupt them.
  const expectRest = () =>
    expect
      .poll(() =>
        viewer
          .locator('img')
          .evaluateAll((images) => images.some((image) => Math.abs(image.getBoundingClientRect().x) < 1)),
      )
      .toBe(true);
  await expectRest();

  const swipe = await touch(page, { from: [300, 400], to: [40, 400] });
  await swipe();
  await expect(position('3 / 3')).toBeVisible();
  await expectRest();

  const picture = viewer.locator('img').locator('visible=true').last();
  const width = async () => Math.round((await picture.boundingBox())?.width ?? 0);
  await expect.poll(width).toBe(390);
  const release = await touch(
    page,
    { from: [180, 400], to: [80, 400] },
    { from: [210, 400], to: [310, 400] },
  );
  await expect.poll(width).toBeGreaterThan(700);
  await expect(viewer.getByRole('button', { name: 'Fermer' })).toHaveCount(0);
  await release();
  await expect.poll(width).toBe(390);

  await page.keyboard.press('Tab');
  await page.keyboard.press('ArrowLeft');
  await expect(position('2 / 3')).toBeVisible();
  await viewer.getByRole('button', { name: 'Fermer' }).click();
  await expect(viewer).toHaveCount(0);

  await page.getByRole('button', { name: 'Picture 2' }).click();
  await expect(viewer).toBeFocused();
  await page.goBack();
  await expect(viewer).toHaveCount(0);
  await page.getByRole('button', { name: 'Picture 2' }).click();
  await expect(viewer).toBeFocused();
});

test('slides change automatically until the user swipes', async ({ page, marketplace }) => {
  await openGallery(page, marketplace, 'SlideShow');
  const position = page.getByRole('img', { name: / \/ 4$/ });
  await expect(position).toBeVisible();
  await expect(position).not.toHaveAccessibleName('1 / 4');
  const swipe = await touch(page, { from: [40, 120], to: [300, 120] });
  await swipe();
  const readNext = async () => {
    // Wait longer than the slideshow shows a slide.
    await page.waitForTimeout(2000);
    return position.getAttribute('aria-label');
  };
  // Compare two readings, because the time of the swipe decides at which slide it stops.
  expect(await readNext()).toBe(await readNext());
});
