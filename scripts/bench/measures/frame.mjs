import { median, SLOW_DOWN } from '../figures.mjs';
import { openSignedInPage } from '../page.mjs';

const PAGES = 5;
const ROUNDS = 4;

/** Switching tabs. */
export default async function measure({ browser, url }) {
  const firstVisits = [];
  const laterVisits = [];
  for (let count = 0; count < PAGES; count += 1) {
    const page = await openSignedInPage(browser, url);
    await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
    const [openTab, ...otherTabs] = await page.evaluate(
      `[...document.querySelectorAll('[role=tab]')].map((tab) => tab.getAttribute('aria-label'))`,
    );
    for (let round = 0; round < ROUNDS; round += 1) {
      for (const tab of [...otherTabs, openTab]) {
        const isSelected = `document.querySelector('[role=tab][aria-selected=true]')?.getAttribute('aria-label') === ${JSON.stringify(tab)}`;
        const time = await page.timePress('tab', tab, isSelected);
        (round === 0 && tab !== openTab ? firstVisits : laterVisits).push(time);
      }
    }
    await page.close();
  }
  return [
    `Press on a tab to its screen, processor slowed ${SLOW_DOWN} times: ` +
      `${Math.round(median(firstVisits))} ms the first time, ${Math.round(median(laterVisits))} ms later, ` +
      `${Math.round(Math.max(...firstVisits, ...laterVisits))} ms at worst (aim 100)`,
  ];
}
