import { Refusal, tooLarge } from '../refusals';

export interface UploadedFile {
  name: string;
  data: Buffer;
}

export interface Part {
  name: string;
  value: string | UploadedFile;
}

interface Limits {
  /** The largest size of one file, in bytes. */
  file: number;
  /** The largest size of all text values together, in bytes. */
  text: number;
}

export async function readParts(
  body: Buffer<ArrayBuffer>,
  contentType: string,
  limits: Limits,
): Promise<Part[]> {
  const parts: Part[] = [];
  let textSize = 0;
  for (const [name, value] of await readForm(body, contentType)) {
    if (typeof value === 'string') {
      textSize += Buffer.byteLength(value);
      parts.push({ name, value });
    } else {
      if (value.size > limits.file) throw tooLarge();
      parts.push({ name, value: { name: value.name, data: Buffer.from(await value.arrayBuffer()) } });
    }
  }
  if (textSize > limits.text) throw tooLarge();
  return parts;
}

async function readForm(body: Buffer<ArrayBuffer>, contentType: string) {
  try {
    const form = await new Response(body, { headers: { 'Content-Type': contentType } }).formData();
    // React Native's type of `FormData` lacks the iterator that Node's has.
    return form as unknown as Iterable<[name: string, value: string | File]>;
  } catch {
    throw new Refusal(400, { error: 'Formulaire illisible.' });
  }
}
