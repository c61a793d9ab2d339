import { startActivityAsync } from 'expo-intent-launcher';
import { Share } from 'react-native';
import { openRemoteDocument } from './documents';
import * as system from './system';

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

const open = (url: string) => openRemoteDocument({ url, headers: {}, fileName: 'facture.pdf' });
const breakOff = () => {
  throw new Error('The connection broke off.');
};

test('a download is tried twice; if it fails, the earlier document of the same name stays in place', async () => {
  mockDownload.mockImplementationOnce(breakOff);
  await open('first');
  mockDownload.mockImplementationOnce(breakOff).mockImplementationOnce(breakOff);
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

test('on iOS, opening a document ends although the share sheet never reports its end', async () => {
  jest.replaceProperty(system, 'operatingSystem', 'ios');
  const share = jest.spyOn(Share, 'share').mockReturnValue(new Promise(() => {}));
  await open('first');
  expect(share).toHaveBeenCalled();
});
