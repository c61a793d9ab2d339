/** `npm start`: the local marketplace and the app in a browser, side by side. */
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
const app = open('npx', ['expo', 'start', '--web', '--port', String(appPort)], 'pipe');

// The packager's own greeting speaks of phones and keys that do nothing here: only what matters passes.
let hasOpened = false;
app.stdout.setEncoding('utf8').on('data', (text) => {
  if (!hasOpened && /Waiting on|Bundled|Web is waiting/.test(text)) {
    hasOpened = true;
    console.log(`\nVelmaro runs on http://localhost:${appPort}  (Ctrl-C ends it)\n`);
  } else if (hasOpened) {
    process.stdout.write(text);
  }
});
app.stderr.pipe(process.stderr);

for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => end(0));
for (const child of [sandbox, app]) child.on('exit', (code) => end(code ?? 0));

function open(command, args, output) {
  const child = spawn(command, args, {
    cwd: ROOT,
    // A group of its own, so that what it starts ends with it.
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
      // It has ended already.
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
