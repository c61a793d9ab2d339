/**
 * `npm run bench` measures the app on a slow phone's processor. `npm run bench -- search kit` runs only these files of
 * `bench/measures`. `--beside FOLDER` alternates with an earlier export of the app, so that both are measured under the
 * same load.
 */
import { readdirSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { openChromium } from './bench/chromium.mjs';
import { kilobytes } from './bench/figures.mjs';
import { measureStart } from './bench/start.mjs';
import { findChromium } from './chromium.mjs';
import { prepare, ROOT, run } from './setup.mjs';

prepare();
const { values: options, positionals: chosen } = parseArgs({
  allowPositionals: true,
  options: { beside: { type: 'string' } },
});
const executablePath = findChromium();
const { tsImport } = await import('tsx/esm/api');
const { startSandbox } = await tsImport('../sandbox/main.ts', import.meta.url);

run('node', ['scripts/build-web.mjs'], { stdio: 'ignore' });
const app = join(ROOT, 'dist/web');

if (chosen.length === 0) {
  run('node', ['scripts/build-phones.mjs'], {
    env: { env: 'bench', mmkvEncryptionKey: 'bench' },
    stdio: 'ignore',
  });
  const bytecode = join(ROOT, 'dist/phones/_expo/static/js/android');
  const size = readdirSync(bytecode).reduce((sum, file) => sum + statSync(join(bytecode, file)).size, 0);
  console.log(`Android bytecode: ${kilobytes(size).trim()}`);
  console.log((await measureStart({ executablePath, startSandbox, app })).join('\n'));
}

/** Each of these files exports a function that opens the app in new pages and returns lines to print. */
const measures = readdirSync(new URL('bench/measures', import.meta.url))
  .map((file) => file.replace('.mjs', ''))
  .filter((name) => chosen.length === 0 || chosen.includes(name));

const browser = await openChromium(executablePath);
const exports = [{ label: '', folder: app }];
if (options.beside) exports.unshift({ label: 'earlier: ', folder: resolve(options.beside) });
for (const name of measures) {
  const { default: measure } = await import(`./bench/measures/${name}.mjs`);
  for (const { label, folder } of exports) {
    const sandbox = await startSandbox({ port: 0, app: folder, quiet: true });
    for (const line of await measure({ browser, url: sandbox.url })) console.log(label + line);
    await sandbox.close();
  }
}
await browser.close();
