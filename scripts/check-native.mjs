/** `npm run check:native`: both native projects generate from the app's configuration. They are made aside and thrown away. */
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { prepare, ROOT, run } from './setup.mjs';

prepare();
const copy = mkdtempSync(join(tmpdir(), 'velmaro-native-'));
try {
  for (const name of ['package.json', 'app.config.ts', 'assets', 'scripts']) {
    cpSync(join(ROOT, name), join(copy, name), { recursive: true });
  }
  symlinkSync(join(ROOT, 'node_modules'), join(copy, 'node_modules'));
  const template = 'expo-template-bare-minimum@57';
  run('npx', ['expo', 'prebuild', '--no-install', '--template', template], { cwd: copy, env: { CI: '1' } });
} finally {
  rmSync(copy, { recursive: true, force: true });
}
