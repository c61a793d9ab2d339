import { median, SLOW_DOWN } from './figures.mjs';
import { openSignedInPage } from './page.mjs';

const TEXT = 'Les cartons sont lourds et fragiles, le piano aussi';
/** The first ones find code that the browser has not compiled yet. */
const WARM_UP = 10;

/** From a key to the first picture with its letter, in a form of twenty-four fields. */
export async function measureForms({ browser, url }) {
  const page = await openSignedInPage(browser, url);
  await page.press('tab', 'Menu');
  await page.press('button', 'Dev screen');
  await page.press('button', 'Forms');
  await page.press('button', 'Fields, filled');
  await page.evaluate(`document.querySelector('[aria-label="Prénom"]').focus()`);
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

/** All that the app and the browser do for the key. The wait for the screen's next refresh between them is left out. */
async function pressKey({ evaluate, command }, key) {
  await evaluate(`void (window.keyTime = new Promise((resolve) => {
    const afterThis = (callback) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => callback(performance.now());
      port2.postMessage(undefined);
    };
    addEventListener('keydown', ({ timeStamp: start }) => {
      addEventListener('input', () => {
        let handled = Infinity;
        afterThis((now) => { handled = now; });
        requestAnimationFrame(() => {
          const wait = Math.max(0, performance.now() - handled);
          afterThis((now) => resolve(now - start - wait));
        });
      }, { capture: true, once: true });
    }, { capture: true, once: true });
  }))`);
  await command('Input.dispatchKeyEvent', { type: 'keyDown', text: key, key });
  await command('Input.dispatchKeyEvent', { type: 'keyUp', key });
  return evaluate('keyTime');
}
