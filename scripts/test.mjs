/** `npm test`: everything that can be checked on this machine, quickest first. */
import { findChromium } from './chromium.mjs';
import { prepare, run } from './setup.mjs';

prepare();
const chromium = findChromium();

run('npx', ['tsc', '--noEmit']);
run('npx', ['eslint', '--max-warnings', '0', '.']);
run('npx', ['prettier', '--check', '--log-level', 'warn', '.']);
run('npx', ['jest']);
run('sh', ['-c', 'node --import tsx --test sandbox/*.test.ts sandbox/*/*.test.ts']);
run('node', ['scripts/build-web.mjs']);
run('npx', ['playwright', 'test'], { env: { CHROMIUM: chromium } });
