import type { OperatingSystem } from './system';
import { getDocumentMimeType } from './getDocumentMimeType';

const mockFiles = new Set<string>();
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => {
    mockFiles.add('app/tmp/fr.velmaro.app-Inbox');
    mockFiles.add('app/Library/Caches/DocumentPicker');
    // A mail app on Android does not tell the size.
    return { assets: [{ name: 'kbis.pdf', uri: 'DocumentPicker/1.pdf', size: null }] };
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
  const File = jest.fn(() => ({ size: 5000 }));
  return { Directory, File, Paths: { cache: 'app/Library/Caches' } };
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

test('a chosen file has the size of its copy', async () => {
  expect(await loadOn('android').pickDocument('application/pdf')).toMatchObject({
    name: 'kbis.pdf',
    size: 5000,
  });
});

test('of a file chosen on iOS, only the copy in the cache folder stays', async () => {
  await loadOn('ios').pickDocument('application/pdf');
  expect([...mockFiles]).toEqual(['app/Library/Caches/DocumentPicker']);
});
