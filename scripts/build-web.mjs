/** `npm run build:web`: the browser app in dist/web (or OUT), for development and tests, served by the sandbox. */
import { readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { giveUp, prepare, ROOT, run } from './setup.mjs';

const FOLDER = resolve(ROOT, process.env.OUT ?? 'dist/web');
const PARTS = 4;

/** In bytes, for all scripts that the page loads before the first screen. */
const FIRST_SCRIPTS_BUDGET = 1_000_000;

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
    // For phones only; a browser encrypts nothing.
    mmkvEncryptionKey: 'none',
    // What stands for the push service in a browser needs no file.
    hasAndroidGoogleServicesFile: 'true',
    ...settings,
  },
});

const page = join(FOLDER, 'index.html');
const findScripts = () => [...readFileSync(page, 'utf8').matchAll(/<script src="([^"]+)" defer><\/script>/g)];
const scripts = findScripts();
const sharedScript = scripts.find(([, file]) => file.includes('/__common-'));
if (sharedScript) addToSignedInApp(...sharedScript);

// Phones run compiled code. Browsers are asked to compile the first file whole, beside the page, not function by
// function while it starts; as several files they compile its parts at the same time.
for (const [tag, file] of scripts.filter(([, file]) => file.includes('/index-'))) {
  replaceInPage(
    tag,
    splitScript(file)
      .map((part) => `<script src="${part}" defer></script>`)
      .join(''),
  );
}

const firstScriptsSize = findScripts().reduce((sum, [, file]) => sum + statSync(join(FOLDER, file)).size, 0);
if (firstScriptsSize > FIRST_SCRIPTS_BUDGET) {
  giveUp(
    `The first screen loads ${firstScriptsSize} bytes of scripts, more than ${FIRST_SCRIPTS_BUDGET}. Look for a new ` +
      'import that brings sheets, gestures or animations before the sign-in.',
  );
}

function replaceInPage(tag, replacement) {
  writeFileSync(page, readFileSync(page, 'utf8').replace(tag, replacement));
}

/**
 * What several screens share would be loaded with the page. It goes in front of what all of them follow, under a new
 * name, since browsers keep files by their names.
 */
function addToSignedInApp(tag, sharedFile) {
  const folder = join(FOLDER, dirname(sharedFile));
  const name = readdirSync(folder).find((file) => file.startsWith('laterParts-'));
  const fullName = name.replace('laterParts-', `laterParts-${/-(\w{8})/.exec(sharedFile)[1]}`);
  const sharedCode = readFileSync(join(FOLDER, sharedFile), 'utf8');
  writeFileSync(join(folder, fullName), `${sharedCode}\n${readFileSync(join(folder, name), 'utf8')}`);
  rmSync(join(folder, name));
  rmSync(join(FOLDER, sharedFile));
  replaceInPage(tag, '');
  for (const [, file] of scripts.filter(([, file]) => file !== sharedFile)) {
    const path = join(FOLDER, file);
    writeFileSync(path, readFileSync(path, 'utf8').replaceAll(name, fullName));
  }
}

/** Between its modules, each of which is one line. Returns the parts' names in their order. */
function splitScript(file) {
  const code = readFileSync(join(FOLDER, file), 'utf8');
  const parts = [''];
  for (const line of code.split('\n')) {
    const isFull = parts.at(-1).length + line.length > code.length / PARTS;
    if (isFull && line.startsWith('__d(')) parts.push('');
    parts[parts.length - 1] += `${line}\n`;
  }
  return parts.map((part, index) => {
    const name = index === 0 ? file : file.replace('index-', `index-${index}-`);
    writeFileSync(join(FOLDER, name), `//# allFunctionsCalledOnLoad\n${part}`);
    return name;
  });
}
