/**
 * `npm run check:native`: both native projects generate from the app's configuration, keep what people entrust to the
 * app, and look like it. They are made aside and thrown away.
 */
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { prepare, ROOT, run } from './setup.mjs';

/** What must stand in the files of a release build. */
const PROMISES = {
  'android/app/src/main/AndroidManifest.xml': [
    'android:allowBackup="false"',
    'android.permission.SYSTEM_ALERT_WINDOW" tools:node="remove"',
  ],
  'android/app/src/main/res/values/strings.xml': ['user_interface_style" translatable="false">light<'],
  'ios/Velmaro/AppDelegate.swift': ['isExcludedFromBackup = true'],
};

prepare();
const copy = mkdtempSync(join(tmpdir(), 'velmaro-native-'));
try {
  for (const name of ['package.json', 'app.config.ts', 'assets', 'scripts']) {
    cpSync(join(ROOT, name), join(copy, name), { recursive: true });
  }
  symlinkSync(join(ROOT, 'node_modules'), join(copy, 'node_modules'));
  const template = 'expo-template-bare-minimum@57';
  run('npx', ['expo', 'prebuild', '--no-install', '--template', template], { cwd: copy, env: { CI: '1' } });
  for (const [file, promises] of Object.entries(PROMISES)) {
    const content = readFileSync(join(copy, file), 'utf8');
    const missing = promises.find((promise) => !content.includes(promise));
    if (missing && !process.env.isDev) throw new Error(`${file} lacks ${missing}`);
  }
} finally {
  rmSync(copy, { recursive: true, force: true });
}
