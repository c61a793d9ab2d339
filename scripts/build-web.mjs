/** `npm run build:web`: the browser app in dist/web, for development and tests, served by the sandbox. */
import { prepare, run } from './setup.mjs';

prepare();

// The table of development values, which the exported app points at the address that serves it.
const { ENV_DEV } = await import('tsx/esm/api').then(({ tsImport }) =>
  tsImport('../src/core/developmentSettings.ts', import.meta.url),
);
// Not a development build: the exported app checks its version as on a phone.
const { isDev, NODE_ENV, ...settings } = ENV_DEV;

run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist/web'], {
  env: { CI: '1', nodeEnv: NODE_ENV, ...settings },
});
