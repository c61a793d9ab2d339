import { median, SLOW_DOWN } from '../figures.mjs';
import { openSignedInPage } from '../page.mjs';
import { describeFrames, scrollList } from '../scrolling.mjs';

const VISITS = 10;
const CARDS_ARE_SEEN = `[...document.querySelectorAll('[role=article]')].some((card) => card.checkVisibility())`;

/** Returning to the list of the user's own rides, and scrolling it. */
export default async function measure({ browser, url }) {
  const page = await openSignedInPage(browser, url, 'gaston@velmaro.test');
  await page.press('tab', 'Annonces');
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  const times = [];
  for (let visit = 0; visit < VISITS; visit += 1) {
    await page.press('tab', 'Menu');
    times.push(await page.timePress('tab', 'Annonces', CARDS_ARE_SEEN));
  }
  const firstTime = await scrollList(page, '#root');
  const secondTime = await scrollList(page, '#root');
  await page.close();

  return [
    `Press on the tab of one's own rides to its cards, processor slowed ${SLOW_DOWN} times: ` +
      `${Math.round(median(times))} ms, ${Math.round(Math.max(...times))} ms at worst (aim 100)`,
    // The second scroll counts: browsers decode new photos on the main thread, phones in the background.
    `Scrolling 45 own rides, processor slowed ${SLOW_DOWN} times, frames in time: ${describeFrames(secondTime)} ` +
      `of ${secondTime.length} (aim 95 %), ${describeFrames(firstTime)} while pages and photos are loaded`,
  ];
}
