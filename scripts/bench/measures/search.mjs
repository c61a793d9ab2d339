import { median, SLOW_DOWN } from '../figures.mjs';
import { openSignedInPage } from '../page.mjs';
import { describeFrames, scrollList, scrollPlainTexts } from '../scrolling.mjs';

const SEARCHES = 10;

/** Searching rides, and scrolling all 320 results. */
export default async function measure({ browser, url }) {
  const page = await openSignedInPage(browser, url);
  await page.press('button', '320 annonces');
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  const times = [];
  for (let search = 0; search < SEARCHES; search += 1) times.push(await searchEverywhere(page, search));
  const rides = await scrollList(page, '[role=dialog]');

  const texts = await scrollPlainTexts(page);
  await page.close();

  return [
    `Press on "Voir les 320 annonces" to the first ride, processor slowed ${SLOW_DOWN} times: ` +
      `${Math.round(median(times))} ms, ${Math.round(Math.max(...times))} ms at worst (aim 300)`,
    `Scrolling 320 rides from end to end, processor slowed ${SLOW_DOWN} times, frames in time: ` +
      `${describeFrames(rides)} (aim 95 %), ${describeFrames(texts)} of 1,000 plain texts`,
  ];
}

/** Changes the radius, which makes each search a new one but has no effect on the results without a place. */
async function searchEverywhere({ evaluate, press, timePress }, search) {
  await press('button', 'Rechercher une ville, département, région...');
  await evaluate(`(async () => {
    let slider;
    while (!(slider = document.querySelector('input[type=range]'))) await new Promise(requestAnimationFrame);
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set.call(slider, ${30 + search});
    slider.dispatchEvent(new Event('input', { bubbles: true }));
    slider.dispatchEvent(new Event('change', { bubbles: true }));
    await new Promise((resolve) => setTimeout(resolve, 1000));
  })()`);
  return timePress('button', 'Voir les 320 annonces', RIDE_IS_SEEN);
}

const RIDE_IS_SEEN = `document
  .querySelector('[role=dialog] [role=button]:not([aria-expanded], [aria-label])')
  ?.checkVisibility({ visibilityProperty: true })`;
