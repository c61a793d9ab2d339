/** `npm run bench`: how fast the app starts on a slow phone's processor, beside a blank React Native page. */
import { cpSync, existsSync, mkdirSync, readdirSync, rmSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { findChromium } from './chromium.mjs';
import { prepare, ROOT, run } from './setup.mjs';

const RUNS = 9;
const SLOW_DOWN = 4;

prepare();
const executablePath = findChromium();
const { chromium } = await import('@playwright/test');
const { startSandbox } = await import('tsx/esm/api').then(({ tsImport }) =>
  tsImport('../sandbox/main.ts', import.meta.url),
);

run('node', ['scripts/build-web.mjs'], { stdio: 'ignore' });
const blank = buildBlankPage();

const browser = await chromium.launch({ executablePath });
const pages = [
  { name: 'blank page', folder: blank, isMounted: () => document.body.innerText.includes('Bonjour') },
  {
    name: 'sign-in screen',
    folder: join(ROOT, 'dist/web'),
    isMounted: () => document.querySelector('[data-testid="sign-in-screen"]') !== null,
  },
];
for (const page of pages) {
  page.sandbox = await startSandbox({ port: 0, app: page.folder, quiet: true });
  page.times = [];
}
// Turn by turn, so that whatever else the machine does slows both alike.
for (let round = 0; round < RUNS; round += 1) {
  for (const page of pages) Object.assign(page, await measure(page, page.times));
}
for (const page of pages) await page.sandbox.close();
await browser.close();

const [blankTime, appTime] = pages.map(({ times }) => median(times));
console.log(`\nStart in a browser, processor slowed ${SLOW_DOWN} times, medians of ${RUNS} cold starts:`);
for (const { name, times, bytes } of pages) {
  console.log(`  ${name.padEnd(16)}${kilobytes(bytes)} of JavaScript, mounted after ${Math.round(median(times))} ms`);
}
console.log(`  ratio           ${(appTime / blankTime).toFixed(2)} (aim 1.5, at most 2)`);
console.log(`Android bytecode  ${kilobytes(getBytecodeSize())}`);

async function measure({ sandbox, isMounted }, times) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  let bytes = 0;
  const loads = [];
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) loads.push(response.body().then((body) => (bytes += body.length), () => {}));
  });
  await page.addInitScript(`
    new MutationObserver((_, observer) => {
      if (!document.body || !(${isMounted})()) return;
      window.mountedAfter = performance.now();
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true, characterData: true });
  `);
  await page.goto(sandbox.url);
  times.push(await (await page.waitForFunction(() => window.mountedAfter)).jsonValue());
  await Promise.all([...loads]);
  await context.close();
  return { bytes };
}

/** The least that React Native can show, bundled by the same tools. */
function buildBlankPage() {
  const folder = join(ROOT, 'dist/blank');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  symlinkSync(join(ROOT, 'node_modules'), join(folder, 'node_modules'));
  cpSync(join(ROOT, 'babel.config.js'), join(folder, 'babel.config.js'));
  writeFileSync(
    join(folder, 'package.json'),
    JSON.stringify({ name: 'blank', main: 'index.js', dependencies: { expo: '*', react: '*', 'react-native': '*' } }),
  );
  writeFileSync(
    join(folder, 'app.json'),
    JSON.stringify({ expo: { name: 'Blank', slug: 'blank', platforms: ['web'], web: { output: 'single' } } }),
  );
  writeFileSync(
    join(folder, 'index.js'),
    `import { registerRootComponent } from 'expo';
     import { Text, View } from 'react-native';
     registerRootComponent(() => <View><Text>Bonjour</Text></View>);`,
  );
  run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'out'], {
    cwd: folder,
    env: { CI: '1' },
    stdio: 'ignore',
  });
  return join(folder, 'out');
}

function getBytecodeSize() {
  const folder = join(ROOT, 'dist/phones/_expo/static/js/android');
  if (!existsSync(folder)) run('node', ['scripts/build-phones.mjs'], { env: { env: 'bench' }, stdio: 'ignore' });
  return readdirSync(folder).reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
}

function median(values) {
  return values.toSorted((first, second) => first - second)[Math.floor(values.length / 2)];
}

function kilobytes(bytes) {
  return `${Math.round(bytes / 1000).toLocaleString('en')} kB`.padStart(9);
}
