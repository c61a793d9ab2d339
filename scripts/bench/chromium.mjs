import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import WebSocket from 'ws';

/**
 * A browser spoken to directly. Test tools watch a page's console and network, which makes each first message and
 * request of a large script cost a tenth of a second that no user ever waits.
 */
export async function openChromium(executablePath) {
  const profile = mkdtempSync(join(tmpdir(), 'velmaro-bench-'));
  const child = spawn(executablePath, [
    '--headless',
    '--disable-gpu',
    // Phones don't draw letters that way.
    '--disable-lcd-text',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--disable-quic',
    '--no-first-run',
    // Chromium refuses to start as root with its protection on.
    ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
    '--remote-debugging-port=0',
    `--user-data-dir=${profile}`,
    'about:blank',
  ]);
  // Also when a measurement fails.
  process.once('exit', () => child.kill());
  const socket = new WebSocket(await readAddress(child.stderr));
  await new Promise((resolve) => socket.once('open', resolve));

  let lastId = 0;
  const answers = new Map();
  socket.on('message', (text) => {
    const { id, result, error } = JSON.parse(text);
    answers.get(id)?.(error ? Promise.reject(new Error(error.message)) : result);
    answers.delete(id);
  });

  return {
    send: (method, params = {}, sessionId = undefined) =>
      new Promise((resolve) => {
        lastId += 1;
        answers.set(lastId, resolve);
        socket.send(JSON.stringify({ id: lastId, method, params, sessionId }));
      }),
    close: async () => {
      const hasEnded = new Promise((resolve) => child.once('exit', resolve));
      child.kill();
      await hasEnded;
      await removeFolder(profile);
    },
  };
}

/** Processes of the browser that end a little later may still write into it. */
async function removeFolder(folder, triesLeft = 20) {
  try {
    rmSync(folder, { recursive: true, force: true });
  } catch (error) {
    if (triesLeft === 0) throw error;
    await setTimeout(100);
    await removeFolder(folder, triesLeft - 1);
  }
}

function readAddress(output) {
  return new Promise((resolve) => {
    let text = '';
    output.on('data', (chunk) => {
      text += chunk;
      const address = /ws:\/\/\S+/.exec(text);
      if (address) resolve(address[0]);
    });
  });
}
