/**
 * `npm run check:phones` starts the release code of both phone apps in Node, up to the sign-in screen. Unlike unit tests,
 * this runs what the bundler has made of the app, with the JavaScript of all packages.
 */
import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import expo from 'expo/config/index.js';
import { prepare, ROOT, run } from './setup.mjs';

prepare();
const folder = mkdtempSync(join(tmpdir(), 'velmaro-phones-'));
try {
  const platforms = ['--platform', 'android', '--platform', 'ios'];
  run('npx', ['expo', 'export', ...platforms, '--no-bytecode', '--no-minify', '--output-dir', folder], {
    env: { CI: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const manifest = join(folder, 'manifest.json');
  writeFileSync(manifest, JSON.stringify(expo.getConfig(ROOT).exp));
  for (const system of ['android', 'ios']) {
    const bundles = join(folder, '_expo/static/js', system);
    const [bundle] = readdirSync(bundles);
    run('node', ['scripts/phones/start.mjs', join(bundles, bundle), manifest]);
    console.log(`The app starts on ${system}.`);
  }
} finally {
  rmSync(folder, { recursive: true, force: true });
}
