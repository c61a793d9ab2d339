import { median, SLOW_DOWN } from '../figures.mjs';
import { openSignedInPage } from '../page.mjs';

const RUNS = 12;
const CARDS = '[role=dialog] [role=button]:not([aria-expanded], [aria-label], [inert] *)';

/** Opening a ride from the list: the time to its title, which is cached, and to the whole page. */
export default async function measure({ browser, url }) {
  const { command, evaluate, press, timePress, close } = await openSignedInPage(browser, url);
  await press('button', '320 annonces');
  const names = await evaluate(`[...document.querySelectorAll('${CARDS}')].map((card) => card.textContent)`);
  const open = async (name, condition) => {
    const time = await timePress('button', name, condition);
    await press('button', 'Retour');
    return time;
  };
  // Open a ride once before the measurement, to load the screen's code.
  await open(names[0], PAGE_IS_SEEN);
  await command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  const times = { titles: [], pages: [] };
  for (let run = 0; run < RUNS; run += 1) {
    // Open only the first four rides, which the list shows without scrolling.
    const name = names[run % 4];
    times.titles.push(await open(name, TITLE_IS_SEEN));
    times.pages.push(await open(name, PAGE_IS_SEEN));
  }
  await close();

  const describe = (values) =>
    `${Math.round(median(values))} ms, ${Math.round(Math.max(...values))} ms at worst`;
  return [
    `Press on a ride in the list to its title, processor slowed ${SLOW_DOWN} times: ${describe(times.titles)} (aim 100)`,
    `and to its whole page: ${describe(times.pages)} (aim 300)`,
  ];
}

const TITLE_IS_SEEN = `document.querySelector('[aria-label=Partager]')`;
const PAGE_IS_SEEN = `[...document.querySelectorAll('[role=button]')].some(({ textContent }) => textContent === 'Informations de livraison')`;
