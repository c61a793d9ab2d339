import { createRandom } from '../sandbox/random';
import { openGallery } from './gallery';
import { expect, test } from './marketplace';

/** To repeat a failed run, set the seed that it has printed: `SEED=123 npx playwright test kit-sheets-random`. */
const SEED = Number(process.env.SEED ?? Math.floor(Math.random() * 1e9));
const ROUNDS = 12;
const LONGEST_PAUSE = 350;

test('after random presses, drags and keys, a sheet still opens and closes when it is asked to', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Sheets');
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  const random = createRandom(SEED);
  const first = page.getByRole('dialog', { name: 'First', includeHidden: true });
  /** Presses a button immediately, if it exists. `click()` would wait until the sheet has stopped moving. */
  const press = (name: string) =>
    page
      .getByRole('button', { name, exact: true, includeHidden: true })
      .evaluateAll((buttons) => (buttons.at(-1) as HTMLElement | undefined)?.click());
  const touch = (type: string, x?: number, y?: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type: type as 'touchStart',
      touchPoints: x === undefined || y === undefined ? [] : [{ x, y }],
    });
  const drag = async (from: number, to: number) => {
    const steps = random.between(2, 11);
    await touch('touchStart', 20, from);
    for (let step = 1; step <= steps; step += 1)
      await touch('touchMove', 20, from + ((to - from) * step) / steps);
    await touch('touchEnd');
  };

  const incidents: Record<string, () => Promise<unknown>> = {
    open: () => press('Regular'),
    openTwice: async () => [await press('Regular'), await press('Regular')],
    redraw: () => press('Another height'),
    // The drag begins above the tab bar: on the bar, a short drag would press a tab.
    drag: () => drag(500 + random.next() * 280, 300 + random.next() * 540),
    closeByButton: () => press('Close'),
    closeTwice: async () => [await press('Close'), await press('Close')],
    closeByKey: () => page.keyboard.press('Escape'),
    pressOutside: () => page.touchscreen.tap(200, 60),
  };
  /** Repeats an action until the sheet has closed, because the sheet ignores touches while it opens. */
  const untilGone = (act: () => Promise<unknown>) =>
    expect(async () => {
      await act();
      await expect(first).toHaveCount(0, { timeout: 1000 });
    }).toPass();
  const waysOut: Record<string, () => Promise<unknown>> = {
    button: () => press('Close'),
    key: () => page.keyboard.press('Escape'),
    back: () => page.goBack(),
    outside: () => untilGone(() => page.touchscreen.tap(200, 60)),
    pull: () => untilGone(() => drag(600, 840)),
  };

  const story: string[] = [];
  const play = async (name: string, event: (() => Promise<unknown>) | undefined) => {
    story.push(name);
    await event?.();
  };
  try {
    for (let round = 0; round < ROUNDS; round += 1) {
      for (let count = 0; count < 6; count += 1) {
        const name = random.from(Object.keys(incidents));
        await play(name, incidents[name]);
        const pause = random.between(0, LONGEST_PAUSE);
        story.push(String(pause));
        await page.waitForTimeout(pause);
      }
      await play('open!', incidents.open);
      await expect(page.getByRole('dialog', { name: 'First' })).toBeInViewport({ ratio: 0.9 });
      await page.getByRole('button', { name: 'Another height' }).click();
      const way = random.from(Object.keys(waysOut));
      await play(`${way}!`, waysOut[way]);
      await expect(first).toHaveCount(0);
      await page.getByRole('button', { name: 'Regular' }).click({ trial: true });
    }
  } catch (error) {
    throw new Error(`SEED=${SEED}: ${story.join(' ')}`, { cause: error });
  }
});
