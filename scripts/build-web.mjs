/** `npm run build:web` exports the browser app for the sandbox to serve, in dist/web or the folder named by OUT. */
import { readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { giveUp, prepare, ROOT, run } from './setup.mjs';

const FOLDER = resolve(ROOT, process.env.OUT ?? 'dist/web');
const PARTS = 4;

/** The largest size in bytes of all scripts that the page loads before the first screen. */
const FIRST_SCRIPTS_BUDGET = 1_000_000;

prepare();

// The exported app uses the development settings. It replaces their host by the one that serves the page.
const { tsImport } = await import('tsx/esm/api');
const { ENV_DEV } = await tsImport('../src/core/developmentSettings.ts', import.meta.url);
// Without `isDev`, the exported app behaves like a release build.
const { isDev, NODE_ENV, ...settings } = ENV_DEV;

run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', FOLDER], {
  env: {
    CI: '1',
    // Compile exports to plain values instead of getters, which saves a tenth of the code. No package here reassigns
    // its exports.
    EXPO_UNSTABLE_LIVE_BINDINGS: 'false',
    nodeEnv: NODE_ENV,
    // Any value: `app.config.ts` requires a key, but browsers do not encrypt their storage.
    mmkvEncryptionKey: 'none',
    // Lets browser tests register for push notifications.
    hasAndroidGoogleServicesFile: 'true',
    ...settings,
  },
});

const page = join(FOLDER, 'index.html');
const findScripts = () => [...readFileSync(page, 'utf8').matchAll(/<script src="([^"]+)" defer><\/script>/g)];
const scripts = findScripts();
const sharedScript = scripts.find(([, file]) => file.includes('/__common-'));
if (sharedScript) addToSignedInApp(...sharedScript);

// Phones run bytecode. To come close to that, browsers compile the whole first script in the background instead of each
// function at its first call. Splitting the script lets them compile its parts in parallel.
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
 * Moves the modules that several screens share into the `laterParts` script, which is loaded before any of these
 * screens. The bundler would load these modules with the page. Renames the script, because browsers cache scripts by
 * name.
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

/** Splits a script between its modules, each of which is one line. Returns the names of the parts. */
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
