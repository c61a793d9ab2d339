import { median, SLOW_DOWN } from '../figures.mjs';
import { openGallery, openSignedInPage } from '../page.mjs';

const TEXT = 'Les cartons sont lourds et fragiles';
/** The first ones find code that the browser has not compiled yet. */
const WARM_UP = 10;

/** From a key to the first picture with its letter, in a form of twenty-four fields. */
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
  for (const key of TEXT) times.push(await pressKey(page, key));
  await page.close();

  const warmTimes = times.slice(WARM_UP);
  return [
    `Key to its letter in a form of 24 fields, processor slowed ${SLOW_DOWN} times: ` +
      `${median(warmTimes).toFixed(1)} ms, ${Math.round(Math.max(...warmTimes))} ms at worst (aim 16)`,
  ];
}

/**
 * The work on the letter and the work on its picture. The wait between them, for the screen's next refresh, is left
 * out.
 */
async function pressKey({ evaluate, command }, key) {
  await evaluate(`void (window.keyTime = new Promise((resolve) => {
    addEventListener('keydown', ({ timeStamp }) => {
      // React draws at the root of the app, before the window hears of it.
      addEventListener('input', () => {
        const drawing = performance.now() - timeStamp;
        requestAnimationFrame(() => {
          const start = performance.now();
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(drawing + performance.now() - start);
          port2.postMessage(undefined);
        });
      }, { once: true });
    }, { capture: true, once: true });
  }))`);
  await command('Input.dispatchKeyEvent', { type: 'keyDown', text: key, key });
  await command('Input.dispatchKeyEvent', { type: 'keyUp', key });
  return evaluate('keyTime');
}
