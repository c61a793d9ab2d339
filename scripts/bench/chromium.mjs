import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import WebSocket from 'ws';

/**
 * Controls the browser directly by its debugging protocol. Playwright would watch the page's console and network, which
 * delays the first log line and request of a large script by a tenth of a second.
 */
export async function openChromium(executablePath) {
  const profile = mkdtempSync(join(tmpdir(), 'velmaro-bench-'));
  const child = spawn(executablePath, [
    '--headless',
    '--disable-gpu',
    // Render text as phones do, without subpixels.
    '--disable-lcd-text',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--disable-quic',
    '--no-first-run',
    // Turn off Chromium's own sandbox for the root user: Chromium would not start with it.
    ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
    '--remote-debugging-port=0',
    `--user-data-dir=${profile}`,
    'about:blank',
  ]);
  // Also end the browser when a measurement fails.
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

/** Retries, because the browser's child processes may still write to the folder for a moment. */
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
