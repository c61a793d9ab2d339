/** Stands in for `expo-file-system`: `jest.mock('expo-file-system', () => require('@/testing/deviceFiles'))`. */

/** The files on the device: their sizes in bytes and when they were written, by URI. */
export const deviceFiles = new Map<string, { size: number; modificationTime?: number }>();

export const Paths = { cache: 'file:///cache' };

class Entry {
  uri: string;

  constructor(...parts: (string | { uri: string })[]) {
    this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
  }
}

export class File extends Entry {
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

export class Directory extends Entry {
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
