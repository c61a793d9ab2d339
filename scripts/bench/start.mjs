import { cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT, run } from '../setup.mjs';
import { openChromium } from './chromium.mjs';
import { kilobytes, median, SLOW_DOWN } from './figures.mjs';
import { getSignedInState } from './page.mjs';

const RUNS = 15;
const LONGEST_START = 20_000;
/** The delay of each API response, in milliseconds. Scripts have none, because phones have them installed. */
const LATENCY = 200;

const whenSeen = (content) => `${content} && !document.querySelector('[data-testid="logo-animation"]')`;

/** Alternates cold starts of the exported app with those of a blank React Native page. */
export async function measureStart({ executablePath, startSandbox, app }) {
  const pages = [
    {
      name: 'blank page',
      folder: buildBlankPage(),
      mounted: `document.body?.textContent.includes('Bonjour')`,
    },
    {
      name: 'sign-in screen',
      folder: app,
      mounted: `document.querySelector('[data-testid="sign-in-screen"]')`,
    },
    {
      name: 'carrier sees rides',
      folder: app,
      person: 'karim@velmaro.test',
      mounted: whenSeen(`document.body?.textContent.includes('320 annonces')`),
    },
    {
      name: 'sender sees rides',
      folder: app,
      person: 'sophie@velmaro.test',
      mounted: whenSeen(`document.querySelector('[role=article]')`),
    },
  ];
  const chromium = await openChromium(executablePath);
  for (const page of pages) page.sandbox = await startSandbox({ port: 0, app: page.folder, quiet: true });

  const starts = pages.map(() => []);
  for (let round = 0; round < RUNS; round += 1) {
    for (const [index, page] of pages.entries()) starts[index].push(await startCold(chromium, page));
  }
  for (const { sandbox } of pages) await sandbox.close();
  await chromium.close();

  const times = starts.map((runs) => median(runs.map(({ time }) => time)));
  return [
    `Start in a browser, processor slowed ${SLOW_DOWN} times, medians of ${RUNS} cold starts:`,
    ...pages.map(
      ({ name }, index) =>
        `  ${name.padEnd(26)}${kilobytes(starts[index][0].bytes)} of JavaScript, mounted after ${Math.round(times[index])} ms`,
    ),
    `  sign-in screen beside blank page: ${(times[1] / times[0]).toFixed(2)} times as long (aim 1.5, at most 2)`,
  ];
}

async function startCold({ send }, { sandbox, person, mounted }) {
  if (person) await delayAnswers(sandbox);
  const { browserContextId } = await send('Target.createBrowserContext');
  const { targetId } = await send('Target.createTarget', { url: 'about:blank', browserContextId });
  const { sessionId } = await send('Target.attachToTarget', { targetId, flatten: true });
  const sendToPage = (method, params) => send(method, params, sessionId);

  await sendToPage('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  await sendToPage('Page.enable');
  await sendToPage('Page.addScriptToEvaluateOnNewDocument', {
    source: `${person ? await getSignedInState(sandbox.url, person) : ''}
    new MutationObserver((_, observer) => {
      if (!(${mounted})) return;
      const bytes = performance
        .getEntriesByType('resource')
        .filter(({ name }) => name.endsWith('.js'))
        .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
      window.start = JSON.stringify({ time: performance.now(), bytes });
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true, characterData: true });`,
  });
  await sendToPage('Page.navigate', { url: sandbox.url });

  const giveUpAt = Date.now() + LONGEST_START;
  let start;
  while (!start) {
    if (Date.now() > giveUpAt) throw new Error(`${sandbox.url} did not start.`);
    await new Promise((resolve) => setTimeout(resolve, 100));
    start = (await sendToPage('Runtime.evaluate', { expression: 'window.start' })).result.value;
  }
  await send('Target.disposeBrowserContext', { browserContextId });
  return JSON.parse(start);
}

async function delayAnswers({ url }) {
  await fetch(`${url}/sandbox/answers`, { method: 'DELETE' });
  await fetch(`${url}/sandbox/answers`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ path: '/api/v1/**', times: 100, delay_ms: LATENCY }),
  });
}

/** Exports an app with a single text, made by the same tools. */
function buildBlankPage() {
  const folder = join(ROOT, 'dist/blank');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  symlinkSync(join(ROOT, 'node_modules'), join(folder, 'node_modules'));
  cpSync(join(ROOT, 'babel.config.js'), join(folder, 'babel.config.js'));
  const packages = { expo: '*', react: '*', 'react-native': '*' };
  const expo = { name: 'Blank', slug: 'blank', platforms: ['web'], web: { output: 'single' } };
  writeFileSync(
    join(folder, 'package.json'),
    JSON.stringify({ name: 'blank', main: 'index.js', dependencies: packages }),
  );
  writeFileSync(join(folder, 'app.json'), JSON.stringify({ expo }));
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
