import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import type { Answer, Exchange } from './exchange';
import { decodePath } from './paths';

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};
/** File names with a hash of the content. Browsers may cache these files forever: a changed file has a new name. */
const HASHED_NAME = /[-.][0-9a-f]{20,}(\.|$)/;

/** Serves the exported browser app. A page navigation to an unknown path gets `index.html`, whose router handles it. */
export function createAppServer(folder: string): (exchange: Exchange) => Promise<Answer | null> {
  const root = resolve(folder);
  if (!existsSync(join(root, 'index.html'))) throw new Error(`No exported app in ${root}`);
  const readPage = () => readAppFile(root, '/index.html');
  return async ({ method, path, headers }) => {
    if (method !== 'GET') return null;
    const isNavigation = headers['sec-fetch-mode'] === 'navigate';
    if (path === '/') return isNavigation ? readPage() : null;
    return (await readAppFile(root, path)) ?? (isNavigation ? readPage() : null);
  };
}

async function readAppFile(root: string, path: string): Promise<Answer | null> {
  const file = resolve(join(root, decodePath(path) ?? ''));
  if (!file.startsWith(root + sep)) return null;
  try {
    const content = await readFile(file);
    return {
      status: 200,
      headers: {
        'Content-Type': CONTENT_TYPES[extname(file).toLowerCase()] ?? 'application/octet-stream',
        'Cache-Control': HASHED_NAME.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
        'X-Content-Type-Options': 'nosniff',
      },
      content,
    };
  } catch {
    return null;
  }
}
