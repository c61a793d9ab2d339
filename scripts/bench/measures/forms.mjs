import { median, SLOW_DOWN } from '../figures.mjs';
import { openGallery, openSignedInPage } from '../page.mjs';

const TEXT = 'Les cartons sont lourds et fragiles';
/** The number of key presses to leave out, during which the browser still compiles code. */
const WARM_UP = 10;

/** Typing in a form of 24 fields. */
export default async function measure({ browser, url }) {
  const page = await openSignedInPage(browser, url, 'sophie@velmaro.test');
  await openGallery(page, 'Forms');
  await page.press('button', 'Fields, filled');
  await page.evaluate(`(async () => {
    const findField = () => document.querySelector('[aria-label="Prénom"]');
    while (!findField()) await new Promise(requestAnimationFrame);
    findField().focus();
  })()`);
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  const times = [];
  for (const key of TEXT) times.push(await page.timeKey(key));
  await page.close();

  const warmTimes = times.slice(WARM_UP);
  return [
    `Key to its letter in a form of 24 fields, processor slowed ${SLOW_DOWN} times: ` +
      `${median(warmTimes).toFixed(1)} ms, ${Math.round(Math.max(...warmTimes))} ms at worst (aim 16)`,
  ];
}
