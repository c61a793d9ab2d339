/** `npm run build:web`: the browser app in dist/web (or OUT), for development and tests, served by the sandbox. */
import { readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { prepare, ROOT, run } from './setup.mjs';

const FOLDER = resolve(ROOT, process.env.OUT ?? 'dist/web');

prepare();

// The table of development values, which the exported app points at the address that serves it.
const { tsImport } = await import('tsx/esm/api');
const { ENV_DEV } = await tsImport('../src/core/developmentSettings.ts', import.meta.url);
// Not a development build: the exported app checks its version as on a phone.
const { isDev, NODE_ENV, ...settings } = ENV_DEV;

run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', FOLDER], {
  env: {
    CI: '1',
    // Exports as plain values: a tenth less code, and no package here changes what it has exported.
    EXPO_UNSTABLE_LIVE_BINDINGS: 'false',
    nodeEnv: NODE_ENV,
    // What stands for the push service in a browser needs no file.
    hasAndroidGoogleServicesFile: 'true',
    ...settings,
  },
});

// Phones run compiled code. Browsers are asked to compile the first files whole, beside the page, not function by
// function while it starts.
const page = readFileSync(join(FOLDER, 'index.html'), 'utf8');
for (const [, file] of page.matchAll(/<script src="([^"]+)"/g)) {
  const path = join(FOLDER, file);
  writeFileSync(path, `//# allFunctionsCalledOnLoad\n${readFileSync(path, 'utf8')}`);
}
