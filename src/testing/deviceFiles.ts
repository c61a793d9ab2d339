/** Stands in for `expo-file-system`: `jest.mock('expo-file-system', () => require('@/testing/deviceFiles'))`. */

/** The files on the device: their sizes in bytes and when they were written, by URI. */
export const deviceFiles = new Map<string, { size: number; modificationTime?: number }>();

export const Paths = { cache: 'file:///cache' };

const getUri = (parts: (string | { uri: string })[]) =>
  parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');

export class File {
  uri: string;

  constructor(...parts: (string | { uri: string })[]) {
    this.uri = getUri(parts);
  }

  get exists() {
    return deviceFiles.has(this.uri);
  }

  get size() {
    return deviceFiles.get(this.uri)?.size ?? null;
  }

  get modificationTime() {
    return deviceFiles.get(this.uri)?.modificationTime ?? null;
  }

  delete() {
    deviceFiles.delete(this.uri);
  }
}

export class Directory {
  uri: string;

  constructor(...parts: (string | { uri: string })[]) {
    this.uri = getUri(parts);
  }

  get exists() {
    return this.list().length > 0;
  }

  delete() {
    for (const file of this.list()) file.delete();
  }

  list() {
    return [...deviceFiles.keys()]
      .filter((uri) => uri.startsWith(`${this.uri}/`))
      .map((uri) => new File(uri));
  }
}
