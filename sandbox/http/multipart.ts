import { Refusal, tooLarge } from '../refusals';

export interface UploadedFile {
  name: string;
  type: string;
  data: Buffer;
}

export interface Part {
  name: string;
  value: string | UploadedFile;
}

interface Limits {
  /** Of one file, and of all text values together. */
  file: number;
  text: number;
}

const LINE_END = Buffer.from('\r\n');
const HEADERS_END = Buffer.from('\r\n\r\n');
const MAX_HEADERS_SIZE = 16_384;

/** Reads a multipart body part by part, without holding more than the parts themselves. */
export async function readParts(
  stream: AsyncIterable<Buffer>,
  boundary: string,
  limits: Limits,
): Promise<Part[]> {
  const delimiter = Buffer.from(`\r\n--${boundary}`);
  const parts: Part[] = [];
  let textSize = 0;
  let current: { headers: Map<string, string>; chunks: Buffer[]; size: number } | null = null;
  // The first delimiter has no line before it; with one in front all delimiters look alike.
  let pending: Buffer = LINE_END;

  const addData = (data: Buffer) => {
    if (!current || data.length === 0) return;
    current.size += data.length;
    const isFile = fileNameOf(current.headers) !== undefined;
    if (!isFile) textSize += data.length;
    if (isFile ? current.size > limits.file : textSize > limits.text) throw tooLarge();
    current.chunks.push(data);
  };

  for await (const chunk of stream) {
    pending = pending.length === 0 ? chunk : Buffer.concat([pending, chunk]);
    for (;;) {
      const position = pending.indexOf(delimiter);
      if (position < 0) {
        const safe = pending.length - delimiter.length;
        if (safe > 0) {
          addData(pending.subarray(0, safe));
          pending = pending.subarray(safe);
        }
        break;
      }
      const afterDelimiter = position + delimiter.length;
      if (pending.length < afterDelimiter + 2) break;
      const isLast = pending.toString('latin1', afterDelimiter, afterDelimiter + 2) === '--';
      const headersEnd = pending.indexOf(HEADERS_END, afterDelimiter);
      if (!isLast && headersEnd < 0) {
        if (pending.length - afterDelimiter > MAX_HEADERS_SIZE) throw malformed();
        break;
      }
      addData(pending.subarray(0, position));
      if (current) parts.push(toPart(current));
      current = null;
      if (isLast) return parts;
      const headers = readHeaders(pending.toString('utf8', afterDelimiter, headersEnd));
      current = { headers, chunks: [], size: 0 };
      pending = pending.subarray(headersEnd + HEADERS_END.length);
    }
  }
  throw malformed();
}

function readHeaders(text: string): Map<string, string> {
  const headers = new Map<string, string>();
  for (const line of text.split('\r\n')) {
    const colon = line.indexOf(':');
    if (colon > 0) headers.set(line.slice(0, colon).trim().toLowerCase(), line.slice(colon + 1).trim());
  }
  return headers;
}

function toPart({ headers, chunks }: { headers: Map<string, string>; chunks: Buffer[] }): Part {
  const name = readParameter(headers, 'name');
  if (name === undefined) throw malformed();
  const data = Buffer.concat(chunks);
  const fileName = fileNameOf(headers);
  if (fileName === undefined) return { name, value: data.toString('utf8') };
  return {
    name,
    value: { name: fileName, type: headers.get('content-type') ?? 'application/octet-stream', data },
  };
}

function fileNameOf(headers: Map<string, string>): string | undefined {
  return readParameter(headers, 'filename');
}

/** Browsers write a quotation mark inside a name as %22 and line ends as %0D and %0A. */
function readParameter(headers: Map<string, string>, name: string): string | undefined {
  const disposition = headers.get('content-disposition') ?? '';
  const match = new RegExp(`;\\s*${name}=(?:"((?:\\\\.|[^"])*)"|([^;\\s]*))`, 'i').exec(disposition);
  const value = match?.[1] ?? match?.[2];
  return value?.replace(/\\(.)/g, '$1').replace(/%22/g, '"').replace(/%0D/gi, '\r').replace(/%0A/gi, '\n');
}

function malformed(): Refusal {
  return new Refusal(400, { error: 'Formulaire illisible.' });
}
