import type { OperatingSystem } from './system';
import { getDocumentMimeType } from './getDocumentMimeType';

const mockFiles = new Set<string>();
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => {
    mockFiles.add('app/tmp/fr.velmaro.app-Inbox');
    mockFiles.add('app/Library/Caches/DocumentPicker');
    return { assets: [{ name: 'kbis.pdf' }] };
  },
}));
jest.mock('expo-file-system', () => {
  const { basename, join } = require('node:path');
  class Directory {
    path: string;
    constructor(...paths: string[]) {
      this.path = join(...paths);
    }
    get name() {
      return basename(this.path);
    }
    list() {
      const paths = [...mockFiles].filter((path) => path.startsWith(`${this.path}/`));
      return paths.map((path) => new Directory(path));
    }
    delete() {
      mockFiles.delete(this.path);
    }
  }
  return { Directory, Paths: { cache: 'app/Library/Caches' } };
});

function loadOn(operatingSystem: OperatingSystem) {
  let module: unknown;
  jest.isolateModules(() => {
    jest.doMock('./system', () => ({ operatingSystem }));
    module = require('./picked-documents');
  });
  return module as typeof import('./picked-documents');
}

test.each([
  ['kbis.pdf', 'application/pdf'],
  ['KBIS.PDF', 'application/pdf'],
  ['recto.verso.HEIC', 'image/heic'],
  ['kbis', 'image/*'],
])('%s has the MIME type %s', (name, type) => {
  expect(getDocumentMimeType(name)).toBe(type);
});

test('the MIME type of the picker is used before the extension; on iOS the file is sent by its path', () => {
  const document = { name: 'kbis', mimeType: 'application/pdf', uri: 'file:///tmp/kbis' };
  const part = { name: 'kbis', type: 'application/pdf' };
  expect(loadOn('android').prepareDocumentForUpload(document)).toEqual({ ...part, uri: 'file:///tmp/kbis' });
  expect(loadOn('ios').prepareDocumentForUpload(document)).toEqual({ ...part, uri: '/tmp/kbis' });
});

test('of a file chosen on iOS, only the copy in the cache folder stays', async () => {
  expect(await loadOn('ios').pickDocument('application/pdf')).toEqual({ name: 'kbis.pdf' });
  expect([...mockFiles]).toEqual(['app/Library/Caches/DocumentPicker']);
});
