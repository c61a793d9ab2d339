import { build } from 'esbuild';
import { ROOT } from '../../setup.mjs';
import { median, SLOW_DOWN } from '../figures.mjs';
import { openPage } from '../page.mjs';

const RUNS = 40;
const LIST_LENGTH = 1000;

/** The server's answer to a search, and the change of one ride in a long cached list. */
export default async function measure({ browser, url }) {
  const search = await createSearch(url);
  const searchTimes = [];
  let found;
  for (let run = 0; run < RUNS; run += 1) {
    const start = performance.now();
    found = await search();
    searchTimes.push(performance.now() - start);
  }
  const editTimes = await measureEdits(browser, url, found.rides);
  return [
    `Open search of ${found.meta.total_count} rides over HTTP: ${median(searchTimes).toFixed(1)} ms (aim 20)`,
    `Edit of a cached list of ${LIST_LENGTH} rides, processor slowed ${SLOW_DOWN} times: ${median(editTimes).toFixed(1)} ms (aim 16)`,
  ];
}

async function createSearch(url) {
  const post = async (path, body, headers) => {
    const response = await fetch(url + path, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${path}: ${response.status}`);
    return response.json();
  };
  const { headers } = await post('/sandbox/sessions', { email: 'karim@velmaro.test' });
  return () => post('/api/v1/rides/search', { volume: null, kind: 0, page: 1, per_page: 150 }, headers);
}

/** Changes rides one by one in a page that runs only the app's query cache. */
async function measureEdits(browser, url, rides) {
  const { command, evaluate, close } = await openPage(browser, `${url}/cgu`);
  await evaluate(await bundleCache());
  await command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  const times = await evaluate(`(async () => {
    const samples = ${JSON.stringify(rides)};
    const createRide = (_, id) => ({ ...structuredClone(samples[id % samples.length]), id });
    const rides = Array.from({ length: ${LIST_LENGTH} }, createRide);
    const key = [cache.USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY, {}];
    cache.queryClient.setQueryData(key, { pages: [{ rides, total_count: rides.length }], pageParams: [1] });
    const times = [];
    for (let rideId = 0; rideId < ${RUNS}; rideId += 1) {
      const ride = { ...rides[rideId], title: 'Changed' };
      const start = performance.now();
      await cache.handleRideChange({ rideId, ride, kind: 'replace' });
      times.push(performance.now() - start);
    }
    const changed = cache.queryClient.getQueryData(key).pages[0].rides.filter(({ title }) => title === 'Changed');
    if (changed.length !== ${RUNS}) throw new Error('The list has not been edited.');
    return times;
  })()`);
  await close();
  return times;
}

async function bundleCache() {
  const { outputFiles } = await build({
    stdin: {
      contents: `
        export { queryClient } from '@/queries/queryClient';
        export { handleRideChange } from '@/queries/editors/rides';
        export { USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY } from '@/queries/paged/useInfiniteCurrentUserRides';`,
      resolveDir: ROOT,
      loader: 'ts',
    },
    bundle: true,
    minify: true,
    write: false,
    globalName: 'cache',
    tsconfig: `${ROOT}tsconfig.json`,
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    loader: { '.js': 'jsx' },
    define: { __DEV__: 'false', 'process.env': '{}', 'process.env.NODE_ENV': '"production"' },
  });
  return outputFiles[0].text;
}
