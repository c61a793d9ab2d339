import type { PickedImage } from '@/platform/picked-images';
import { sendPickedFiles, toDocument } from './sendPickedFiles';

const PHOTO = 'file:///cache/ImagePicker/recto.jpeg';
const PAPER = 'file:///cache/DocumentPicker/kbis.pdf';
const COPY = 'file:///cache/ImageManipulator/1.jpg';

const mockFiles = new Set<string>();
jest.mock('expo-file-system', () => ({
  File: class {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    delete() {
      mockFiles.delete(this.uri);
    }
  },
}));

const mockResize = jest.fn();
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => ({
      resize: mockResize,
      release: () => {},
      renderAsync: async () => ({
        release: () => {},
        saveAsync: async () => {
          mockFiles.add('file:///cache/ImageManipulator/1.jpg');
          return { uri: 'file:///cache/ImageManipulator/1.jpg' };
        },
      }),
    }),
  },
}));

const FILES = [
  // A photo as the picker returns it on Android, copied to a JPEG file.
  toDocument({ uri: PHOTO, width: 3000, height: 4000 } as PickedImage),
  { uri: PAPER, name: 'kbis.pdf', mimeType: 'application/pdf' },
];

beforeEach(() => [PHOTO, PAPER].forEach((file) => mockFiles.add(file)));

test('images are sent as small JPEG files, and the device deletes all files that have arrived', async () => {
  const send = jest.fn(async () => ({ ok: true }));
  await sendPickedFiles(FILES, send);

  expect(mockResize).toHaveBeenCalledWith({ height: 2048 });
  expect(send).toHaveBeenCalledWith([
    { name: 'recto.jpeg', type: 'image/jpeg', uri: COPY },
    { name: 'kbis.pdf', type: 'application/pdf', uri: PAPER },
  ]);
  expect([...mockFiles]).toEqual([]);
});

test.each([
  ['refused', async () => ({ ok: false })],
  ['lost', () => Promise.reject(new TypeError('Network request failed'))],
])('files stay on the device after a request that was %s', async (_, send) => {
  await sendPickedFiles(FILES, send).catch(() => {});
  expect([...mockFiles]).toEqual([PHOTO, PAPER]);
});
