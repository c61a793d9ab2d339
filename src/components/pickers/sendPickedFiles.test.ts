import { deviceFiles } from '@/testing/deviceFiles';
import { sendPickedFiles, toDocument } from './sendPickedFiles';

jest.mock('expo-file-system', () => require('@/testing/deviceFiles'));

const PHOTO = 'file:///cache/ImageManipulator/recto.jpg';
const PAPER = 'file:///cache/DocumentPicker/kbis.pdf';
const FILES = [
  toDocument({ uri: PHOTO, width: 1536, height: 2048, mimeType: 'image/jpeg' }),
  { uri: PAPER, name: 'kbis.pdf', mimeType: 'application/pdf' },
];

beforeEach(() => [PHOTO, PAPER].forEach((uri) => deviceFiles.set(uri, { size: 1 })));

test('the device deletes files that have arrived', async () => {
  const send = jest.fn(async () => ({ ok: true }));
  await sendPickedFiles(FILES, send);
  expect(send).toHaveBeenCalledWith([
    { name: 'recto.jpg', type: 'image/jpeg', uri: PHOTO },
    { name: 'kbis.pdf', type: 'application/pdf', uri: PAPER },
  ]);
  expect([...deviceFiles.keys()]).toEqual([]);
});

test.each([
  ['refused', async () => ({ ok: false })],
  ['lost', () => Promise.reject(new TypeError('Network request failed'))],
])('files stay on the device after a request that was %s', async (_, send) => {
  await sendPickedFiles(FILES, send).catch(() => {});
  expect([...deviceFiles.keys()]).toEqual([PHOTO, PAPER]);
});
