import { median, SLOW_DOWN } from './figures.mjs';
import { openSignedInPage } from './page.mjs';

const SHEETS = 15;
/** A quick finger: 7,200 points a second. */
const POINTS_PER_FRAME = 120;
/** In milliseconds; one frame at 60 a second, with the clock's own error. */
const FRAME = 16.7 + 1;

/** How smoothly a long list scrolls, and how soon a sheet answers. */
export async function measureKit({ browser, url }) {
  const page = await openSignedInPage(browser, url);
  await page.press('tab', 'Menu');
  await page.press('button', 'Dev screen');
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  await page.press('button', 'Lists');
  const cards = await scrollList(page);
  await page.press('radio', 'Texts');
  const texts = await scrollList(page);
  await page.press('button', 'Retour');

  await page.press('button', 'Sheets');
  const sheetTimes = [];
  for (let sheet = 0; sheet < SHEETS; sheet += 1) sheetTimes.push(await openSheet(page));
  await page.close();

  return [
    `Scrolling a list from end to end, processor slowed ${SLOW_DOWN} times, frames in time: ` +
      `${describe(cards)} of 1,000 cards (aim 95 %), ${describe(texts)} of as many plain texts`,
    `Press on a button to its sheet, processor slowed ${SLOW_DOWN} times: ` +
      `${Math.round(median(sheetTimes))} ms, ${Math.round(Math.max(...sheetTimes))} ms at worst (aim 100)`,
  ];
}

function describe(frames) {
  const inTime = frames.filter((duration) => duration <= FRAME).length;
  return `${((100 * inTime) / frames.length).toFixed(1)} %`;
}

/** The durations of all frames of the way. */
function scrollList({ evaluate }) {
  return evaluate(`(async () => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const list = document.querySelector('[data-testid=list]');
    const scroller = [list, ...list.querySelectorAll('*')].find(({ scrollHeight, clientHeight }) => scrollHeight > 2 * clientHeight);
    const frames = [];
    let last = await nextFrame();
    while (scroller.scrollTop + scroller.clientHeight < scroller.scrollHeight - 1) {
      scroller.scrollTop += ${POINTS_PER_FRAME};
      const now = await nextFrame();
      frames.push(now - last);
      last = now;
    }
    return frames;
  })()`);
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
