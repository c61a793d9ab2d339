/** `npm run build:phones`: the code of both phone apps, compiled to bytecode, in dist/phones. */
import { prepare, run } from './setup.mjs';

prepare();
run('npx', ['expo', 'export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phones'], {
  env: { CI: '1' },
});
