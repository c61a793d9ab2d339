import { median, SLOW_DOWN } from '../figures.mjs';
import { openGallery, openSignedInPage } from '../page.mjs';
import { describeFrames, scrollList } from '../scrolling.mjs';

const SHEETS = 15;

/** Scrolling a long list, and opening a sheet. */
export default async function measure({ browser, url }) {
  const page = await openSignedInPage(browser, url);
  await openGallery(page, 'Lists');
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  const cards = await scrollList(page, '[data-testid=list]');
  await page.press('radio', 'Texts');
  const texts = await scrollList(page, '[data-testid=list]');
  await page.press('button', 'Retour');

  await page.press('button', 'Sheets');
  const sheetTimes = [];
  for (let sheet = 0; sheet < SHEETS; sheet += 1) sheetTimes.push(await openSheet(page));
  await page.close();

  return [
    `Scrolling a list from end to end, processor slowed ${SLOW_DOWN} times, frames in time: ` +
      `${describeFrames(cards)} of 1,000 cards (aim 95 %), ${describeFrames(texts)} of as many plain texts`,
    `Press on a button to its sheet, processor slowed ${SLOW_DOWN} times: ` +
      `${Math.round(median(sheetTimes))} ms, ${Math.round(Math.max(...sheetTimes))} ms at worst (aim 100)`,
  ];
}

async function openSheet({ evaluate, press, timePress }) {
  const time = await timePress('button', 'Regular', SHEET_IS_SEEN);
  await press('button', 'Close');
  await evaluate(`(async () => {
    while (document.querySelector('[aria-modal=true]')) await new Promise((resolve) => setTimeout(resolve, 50));
  })()`);
  return time;
}

const SHEET_IS_SEEN = `document.querySelector('[aria-modal=true]')?.getBoundingClientRect().top < innerHeight`;
