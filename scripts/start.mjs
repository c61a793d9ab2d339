/** `npm start` runs the sandbox server and the app for browsers. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { giveUp, prepare, QUIET_TOOLS, ROOT } from './setup.mjs';

const SANDBOX_PORT = 4010;
const FIRST_APP_PORT = 8081;

prepare();
if (!(await isFree(SANDBOX_PORT))) {
  giveUp(`Port ${SANDBOX_PORT} is taken, perhaps by another "npm start". End that program first.`);
}
let appPort = FIRST_APP_PORT;
while (!(await isFree(appPort))) appPort += 1;

const children = [];
const sandbox = open('npx', ['tsx', 'sandbox/main.ts', '--port', String(SANDBOX_PORT)], 'inherit');
const app = open('npx', ['expo', 'start', '--web', '--localhost', '--port', String(appPort)], 'pipe');

// Hide the bundler's introduction, which lists keyboard shortcuts that do not work here.
let hasOpened = false;
app.stdout.setEncoding('utf8').on('data', (text) => {
  if (hasOpened) process.stdout.write(text);
  else if (text.includes('Waiting on')) void announce(`http://localhost:${appPort}`);
});
app.stderr.pipe(process.stderr);

for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => end(0));
for (const child of [sandbox, app]) child.on('exit', (code) => end(code ?? 0));

async function announce(address) {
  console.log('\nBuilding the app...');
  await build(address).catch(() => console.log('That failed; the browser will tell why.'));
  hasOpened = true;
  console.log(`\nVelmaro runs on ${address}  (Ctrl-C ends it)\n`);
}

/** The bundler builds on request, so request the scripts now: the first page load would stay white for long. */
async function build(address) {
  const read = async (path) => (await fetch(new URL(path, address))).text();
  const [, firstFile] = /<script src="([^"]+)"/.exec(await read('/'));
  const [laterParts] = /\/src\/app\/laterParts\.bundle[^"]*/.exec(
    await read(firstFile.replaceAll('&amp;', '&')),
  );
  await read(laterParts);
}

function open(command, args, output) {
  const child = spawn(command, args, {
    cwd: ROOT,
    // Starts a process group, so that `end` also stops the processes that the command starts.
    detached: true,
    stdio: ['ignore', output, output],
    env: { ...process.env, ...QUIET_TOOLS, isDev: 'true', BROWSER: 'none' },
  });
  children.push(child);
  return child;
}

function end(code) {
  for (const { pid } of children) {
    try {
      process.kill(-pid, 'SIGTERM');
    } catch {
      // Ignore a process that has already ended.
    }
  }
  process.exit(code);
}

function isFree(port) {
  return new Promise((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => probe.close(() => resolve(true)))
      .listen(port);
  });
}
