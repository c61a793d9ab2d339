/** `npm test` runs all checks. */
import { findChromium } from './chromium.mjs';
import { prepare, run, runTogether } from './setup.mjs';

prepare();
const chromium = findChromium();

await runTogether({
  types: ['npx', 'tsc', '--noEmit'],
  linter: ['npx', 'eslint', '--max-warnings', '0', '.'],
  format: ['npx', 'prettier', '--check', '--log-level', 'warn', '.'],
  'unit tests': ['npx', 'jest', '--silent'],
  'sandbox tests': ['sh', '-c', 'node --import tsx --test sandbox/*.test.ts sandbox/*/*.test.ts'],
  'browser app': ['node', 'scripts/build-web.mjs'],
});
// Run the browser tests alone: on a busy processor they time out.
run('npx', ['playwright', 'test'], { env: { CHROMIUM: chromium } });
