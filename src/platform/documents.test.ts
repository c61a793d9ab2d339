import { startActivityAsync } from 'expo-intent-launcher';
import { openRemoteDocument } from './documents';

const mockFiles = new Map<string, string>();
const mockDownload = jest.fn();

jest.mock('expo-crypto', () => ({ randomUUID: () => 'arriving' }));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache', document: 'documents' },
  File: class MockFile {
    static async downloadFileAsync(url: string, { path }: { path: string }): Promise<void> {
      mockFiles.set(path, `part of ${url}`);
      mockDownload();
      mockFiles.set(path, url);
    }
    path: string;
    constructor(folder: string, name: string) {
      this.path = `${folder}/${name}`;
    }
    get exists() {
      return mockFiles.has(this.path);
    }
    get contentUri() {
      return `content://${this.path}`;
    }
    open() {
      const readBytes = (length: number) => Buffer.from(mockFiles.get(this.path)!.slice(0, length));
      return { readBytes, close: () => {} };
    }
    delete() {
      mockFiles.delete(this.path);
    }
    async move({ path }: { path: string }) {
      mockFiles.set(path, mockFiles.get(this.path)!);
      mockFiles.delete(this.path);
    }
  },
}));

test('a failed download leaves the earlier document of the same name in place', async () => {
  const open = (url: string) => openRemoteDocument({ url, headers: {}, fileName: 'facture.pdf' });
  await open('first');
  mockDownload.mockImplementationOnce(() => {
    throw new Error('The connection broke off.');
  });
  await expect(open('second')).rejects.toThrow('broke off');
  await expect(open('<!doctype html>')).rejects.toThrow('web page');

  expect([...mockFiles]).toEqual([['documents/facture.pdf', 'first']]);
  expect(startActivityAsync).toHaveBeenCalledTimes(1);
  expect(startActivityAsync).toHaveBeenCalledWith('android.intent.action.VIEW', {
    data: 'content://documents/facture.pdf',
    type: 'application/pdf',
    flags: 1,
  });
});
