import { median, SLOW_DOWN } from '../figures.mjs';
import { openSignedInPage } from '../page.mjs';
import { describeFrames } from '../scrolling.mjs';

const SEARCHES = 10;
const FRAMES = 60;

/**
 * How soon the rides found where the map was moved to reach it, and how smoothly a hand moves them. Without a graphics
 * card the drawing itself says little.
 */
export default async function measure({ browser, url }) {
  const page = await openSignedInPage(browser, url);
  await page.evaluate(`(async () => {
    while (!document.querySelector('canvas')?.map?.getSource('rides_points_source')) await new Promise(requestAnimationFrame);
    window.map = document.querySelector('canvas').map;
    // As a hand moves it.
    window.moveMap = (x, y) => map.panBy([x, y], { duration: 0 }, { originalEvent: new Event('pointermove') });
  })()`);
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  const times = [];
  for (let search = 0; search < SEARCHES; search += 1) times.push(await page.evaluate(SEARCH_BESIDE));
  const frames = await page.evaluate(PAN);
  await page.evaluate(`{
    for (const { id } of map.getStyle().layers) map.setLayoutProperty(id, 'visibility', 'none');
    undefined;
  }`);
  const emptyFrames = await page.evaluate(PAN);
  await page.close();

  return [
    `150 rides, processor slowed ${SLOW_DOWN} times, from the answer to the map that draws them: ` +
      `${Math.round(median(times))} ms, ${Math.round(Math.max(...times))} ms at worst (aim 100)`,
    `Moving the map under them, frames in time: ${describeFrames(frames)} (aim 95 %), ` +
      `${describeFrames(emptyFrames)} of a map that draws nothing`,
  ];
}

const SEARCH_BESIDE = `(async () => {
  const source = map.getSource('rides_points_source');
  const isHandedOver = new Promise((resolve) => {
    source.setData = (...data) => {
      delete source.setData;
      resolve(performance.now());
      return source.setData(...data);
    };
  });
  performance.clearResourceTimings();
  moveMap(3, 2);
  const end = await isHandedOver;
  const answer = performance.getEntriesByType('resource').findLast(({ name }) => name.endsWith('/rides/search'));
  await new Promise((resolve) => setTimeout(resolve, 1000));
  return end - answer.responseEnd;
})()`;

const PAN = `(async () => {
  const nextFrame = () => new Promise(requestAnimationFrame);
  await new Promise((resolve) => setTimeout(resolve, 1000));
  const frames = [];
  let last = await nextFrame();
  for (let frame = 0; frame < ${FRAMES}; frame += 1) {
    moveMap(0, frame % 60 < 30 ? 4 : -4);
    const now = await nextFrame();
    frames.push(now - last);
    last = now;
  }
  return frames;
})()`;
