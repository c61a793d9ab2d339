import { median, SLOW_DOWN } from '../figures.mjs';
import { openSignedInPage } from '../page.mjs';

const SEARCHES = 10;
/**
 * How far to move the map, in pixels. After shorter moves, the search finds the same rides and the map is not updated.
 */
const DISTANCE = 60;

/**
 * The time from the answer to a search until the map gets the rides. The map's layers are hidden, because rendering
 * them without a graphics card would take longer than everything else.
 */
export default async function measure({ browser, url }) {
  const page = await openSignedInPage(browser, url);
  await page.evaluate(`(async () => {
    while (!document.querySelector('canvas')?.map?.getSource('rides_points_source')) await new Promise(requestAnimationFrame);
    window.map = document.querySelector('canvas').map;
    for (const { id } of map.getStyle().layers) map.setLayoutProperty(id, 'visibility', 'none');
    // The app searches only after moves that the user makes, which have an original event.
    window.moveMap = (x, y) => map.panBy([x, y], { duration: 0 }, { originalEvent: new Event('pointermove') });
  })()`);
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  const times = [];
  for (let search = 0; search < SEARCHES; search += 1) {
    times.push(await page.evaluate(searchBeside(search % 2 === 0 ? DISTANCE : -DISTANCE)));
  }
  await page.close();

  return [
    `150 rides, processor slowed ${SLOW_DOWN} times, from the answer to the map that draws them: ` +
      `${Math.round(median(times))} ms, ${Math.round(Math.max(...times))} ms at worst (aim 100)`,
  ];
}

const searchBeside = (distance) => `(async () => {
  const source = map.getSource('rides_points_source');
  const isHandedOver = new Promise((resolve) => {
    source.setData = (...data) => {
      delete source.setData;
      resolve(performance.now());
      return source.setData(...data);
    };
  });
  performance.clearResourceTimings();
  moveMap(${distance}, 2);
  const end = await isHandedOver;
  const answer = performance.getEntriesByType('resource').findLast(({ name }) => name.endsWith('/rides/search'));
  await new Promise((resolve) => setTimeout(resolve, 1000));
  return end - answer.responseEnd;
})()`;
