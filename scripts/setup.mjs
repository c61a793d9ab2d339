import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('..', import.meta.url));

/** Keeps the build tools from using the network and from printing warnings. */
export const QUIET_TOOLS = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', NODE_NO_WARNINGS: '1' };

/** Ends the script with a message instead of a stack trace. */
export function giveUp(sentence) {
  console.error(`\n${sentence}`);
  process.exit(1);
}

/** Runs a command in the project's folder and ends the script if it fails. */
export function run(command, args, { env = {}, ...options } = {}) {
  const { status, signal } = spawnSync(command, args, {
    cwd: ROOT,
    stdio: 'inherit',
    env: { ...process.env, ...QUIET_TOOLS, ...env },
    ...options,
  });
  if (status !== 0) giveUp(`"${[command, ...args].join(' ')}" failed${signal ? ` (${signal})` : ''}.`);
}

/** Runs named commands in parallel. Prints the output of those that fail, and then ends the script. */
export async function runTogether(commands) {
  const start = performance.now();
  const hasPassed = await Promise.all(
    Object.entries(commands).map(async ([name, [command, ...args]]) => {
      const { code, output } = await collect(command, args);
      const seconds = Math.round((performance.now() - start) / 1000);
      console.log(`${code === 0 ? 'passed' : 'FAILED'}  ${name}, after ${seconds} s`);
      if (code !== 0) console.log(output);
      return code === 0;
    }),
  );
  if (hasPassed.includes(false)) giveUp('Something above has failed.');
}

function collect(command, args) {
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: ROOT, env: { ...process.env, ...QUIET_TOOLS } });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text) => {
        output += text;
      });
    }
    child.on('error', (error) => resolve({ code: 1, output: String(error) }));
    child.on('close', (code) => resolve({ code, output }));
  });
}

/** Checks the version of Node and installs the packages if needed. Call this first in every script. */
export function prepare() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    giveUp(`Velmaro needs Node 20.19 or later; this is ${process.version}.`);
  }
  if (!arePackagesInstalled()) {
    console.log('Installing the packages (about a minute, once)...');
    run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  }
}

/** Compares the installed versions with the lock file. */
function arePackagesInstalled() {
  const installed = `${ROOT}node_modules/.package-lock.json`;
  if (!existsSync(installed)) return false;
  if (statSync(installed).mtimeMs >= statSync(`${ROOT}package-lock.json`).mtimeMs) return true;

  const versions = (file) =>
    Object.entries(JSON.parse(readFileSync(file, 'utf8')).packages)
      .filter(([path, { optional }]) => path !== '' && !optional)
      .map(([path, { version }]) => `${path}@${version}`);
  const present = new Set(versions(installed));
  return versions(`${ROOT}package-lock.json`).every((packageVersion) => present.has(packageVersion));
}
