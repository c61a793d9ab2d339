import { median, SLOW_DOWN } from './figures.mjs';
import { openSignedInPage } from './page.mjs';

const KEYS = 'Les cartons sont lourds et fragiles';

export async function measureForms({ browser, url }) {
  const page = await openSignedInPage(browser, url);
  await page.press('tab', 'Menu');
  await page.press('button', 'Dev screen');
  await page.press('button', 'Forms');
  await page.press('button', 'Fields, filled');
  await page.evaluate(`new Promise((resolve) => setTimeout(resolve, 1500))`);
  await page.evaluate(`document.querySelector('[aria-label="Prénom"]').focus()`);
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  const times = [];
  for (const key of KEYS) {
    await page.evaluate(`void (window.keyTime = new Promise((resolve) => {
      addEventListener('keydown', ({ timeStamp }) => {
        const work = [];
        addEventListener('input', () => {
          const c = new MessageChannel(); c.port1.onmessage = () => { document.body.offsetHeight; work.push(performance.now() - timeStamp); }; c.port2.postMessage(0);
          requestAnimationFrame(() => { const d = new MessageChannel(); d.port1.onmessage = () => resolve([...work, performance.now() - timeStamp]); d.port2.postMessage(0); });
        }, { capture: true, once: true });
      }, { capture: true, once: true });
    }))`);
    await page.command('Input.dispatchKeyEvent', { type: 'keyDown', text: key, key });
    await page.command('Input.dispatchKeyEvent', { type: 'keyUp', key });
    times.push(await page.evaluate('keyTime'));
  }
  await page.close();
  return [
    JSON.stringify([
      median(times.map((t) => t[0])),
      median(times.map((t) => t[1])),
      Math.max(...times.map((t) => t[0])),
    ]),
    JSON.stringify(times.map((t) => t.map(Math.round))),
  ];
}
