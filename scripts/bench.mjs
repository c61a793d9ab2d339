/** `npm run bench`: how fast the app is on a slow phone's processor. */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { openChromium } from './bench/chromium.mjs';
import { measureData } from './bench/data.mjs';
import { kilobytes } from './bench/figures.mjs';
import { measureForms } from './bench/forms.mjs';
import { measureFrame } from './bench/frame.mjs';
import { measureKit } from './bench/kit.mjs';
import { measureSearch } from './bench/search.mjs';
import { measureSignIn } from './bench/signIn.mjs';
import { measureStart } from './bench/start.mjs';
import { findChromium } from './chromium.mjs';
import { prepare, ROOT, run } from './setup.mjs';

prepare();
const executablePath = findChromium();
const { tsImport } = await import('tsx/esm/api');
const { startSandbox } = await tsImport('../sandbox/main.ts', import.meta.url);

run('node', ['scripts/build-web.mjs'], { stdio: 'ignore' });
run('node', ['scripts/build-phones.mjs'], { env: { env: 'bench' }, stdio: 'ignore' });

const bytecode = join(ROOT, 'dist/phones/_expo/static/js/android');
const bytecodeSize = readdirSync(bytecode).reduce(
  (sum, file) => sum + statSync(join(bytecode, file)).size,
  0,
);
console.log(`Android bytecode: ${kilobytes(bytecodeSize).trim()}`);

/** Each opens pages of its own in the running app. */
const MEASURES = [measureSignIn, measureFrame, measureSearch, measureKit, measureForms, measureData];

const app = join(ROOT, 'dist/web');
const start = await measureStart({ executablePath, startSandbox, app });
console.log(start.join('\n'));

const browser = await openChromium(executablePath);
const sandbox = await startSandbox({ port: 0, app, quiet: true });
for (const measure of MEASURES) {
  const results = await measure({ browser, url: sandbox.url });
  console.log(results.join('\n'));
}
await browser.close();
await sandbox.close();
