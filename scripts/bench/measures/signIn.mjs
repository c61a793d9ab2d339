import { median, SLOW_DOWN } from '../figures.mjs';
import { openSignInPage } from '../page.mjs';

const RUNS = 5;
const CREDENTIALS = { email: 'karim@velmaro.test', password: 'Velmaro1!' };

/** Signing in, until the first tab shows. */
export default async function measure({ browser, url }) {
  const times = [];
  for (let run = 0; run < RUNS; run += 1) {
    const page = await openSignInPage(browser, url);
    for (const [field, text] of Object.entries(CREDENTIALS)) {
      await page.evaluate(`document.querySelector('input[data-testid=${field}]').focus()`);
      await page.command('Input.insertText', { text });
    }
    await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
    times.push(await page.timePress('button', 'Connexion', `document.querySelector('[role=tab]')`));
    await page.close();
  }
  return [
    `Press on "Connexion" to the first tab, processor slowed ${SLOW_DOWN} times: ${Math.round(median(times))} ms`,
  ];
}
