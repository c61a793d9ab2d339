/** Starts the code of a phone app: `node start.mjs BUNDLE MANIFEST`. */
import { readFileSync } from 'node:fs';
import process from 'node:process';
import { runInNewContext, runInThisContext } from 'node:vm';
import { createNatives } from './natives.mjs';

const [bundle, manifest] = process.argv.slice(2);
const code = readFileSync(bundle, 'utf8');
const texts = new Set();

function fail(error) {
  process.stderr.write(`${error?.stack ?? error}\n`);
  process.exit(1);
}
process.on('uncaughtException', fail);
setTimeout(() => fail('The splash screen stays.'), 60_000);

const natives = createNatives({
  manifest: readFileSync(manifest, 'utf8'),
  texts,
  onError: fail,
  onSplashHidden() {
    if (texts.has('Connexion')) process.exit();
    fail(`The sign-in screen is missing. These texts are there: ${[...texts].join(', ')}`);
  },
});

/** Global functions that phones provide in addition to those of the JavaScript language. */
const SHARED = /^(TextEncoder|queueMicrotask|atob|btoa|(set|clear)(Timeout|Interval|Immediate))$/;
const language = runInNewContext('Object.getOwnPropertyNames(globalThis)');
for (const name of Object.getOwnPropertyNames(globalThis)) {
  if (!language.includes(name) && !SHARED.test(name)) delete globalThis[name];
}

const callable = {};
Object.assign(globalThis, natives, {
  global: globalThis,
  window: globalThis,
  RN$registerCallableModule(name, getModule) {
    callable[name] = getModule;
  },
});
for (const level of ['log', 'info', 'warn', 'error']) console[level] = () => {};
runInThisContext(code, { filename: bundle });
callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {} });
