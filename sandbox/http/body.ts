import type { IncomingMessage } from 'node:http';
import { finished } from 'node:stream/promises';
import { Refusal, tooLarge } from '../refusals';
import { type Fields, toFields } from './fields';
import { readParts } from './multipart';
import { nestParts } from './nested';

const MAX_TEXT_SIZE = 2_000_000;
/** The largest size of a form in bytes: a ride can have several objects with five photos each. */
const MAX_FORM_SIZE = 250_000_000;
const MAX_FILE_SIZE = 15_000_000;

export async function readBody(request: IncomingMessage): Promise<Fields> {
  if (!request.headers['content-length'] && !request.headers['transfer-encoding']) return {};
  const type = request.headers['content-type'] ?? '';
  try {
    if (type.startsWith('multipart/form-data')) {
      const limits = { file: MAX_FILE_SIZE, text: MAX_TEXT_SIZE };
      return nestParts(await readParts(await readBytes(request, MAX_FORM_SIZE), type, limits));
    }
    const text = (await readBytes(request, MAX_TEXT_SIZE)).toString('utf8');
    if (text === '') return {};
    if (type.startsWith('application/x-www-form-urlencoded')) {
      return Object.fromEntries(new URLSearchParams(text));
    }
    return toFields(JSON.parse(text));
  } catch (error) {
    await skipRest(request);
    if (!request.complete) throw new Refusal(400, { error: 'Requête interrompue.' });
    if (error instanceof SyntaxError) throw new Refusal(400, { error: 'Corps de requête illisible.' });
    throw error;
  }
}

async function readBytes(request: IncomingMessage, maxSize: number): Promise<Buffer<ArrayBuffer>> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request.iterator({ destroyOnReturn: false })) {
    size += chunk.length;
    if (size > maxSize) throw tooLarge();
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** Reads the rest of a refused request: callers see a broken connection if the answer comes while they still send. */
async function skipRest(request: IncomingMessage): Promise<void> {
  request.resume();
  await finished(request, { writable: false }).catch(() => undefined);
}
