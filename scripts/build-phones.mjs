/** `npm run build:phones` compiles the JavaScript of both phone apps to bytecode, in dist/phones. */
import { prepare, run } from './setup.mjs';

prepare();
run('npx', ['expo', 'export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phones'], {
  env: { CI: '1' },
});
