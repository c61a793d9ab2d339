import type { PickedImage } from './picked-images';
import { createKeptPhotos } from './createKeptPhotos';

test('find waits for the copy of a photo, and finds nothing for a photo that could not be copied', async () => {
  const copies: string[] = [];
  const keptPhotos = createKeptPhotos({
    copy: async ({ uri }) => {
      await Promise.resolve();
      if (uri === 'broken') throw new Error('No picture.');
      copies.push(uri);
    },
    find: async (photo) => (copies.includes(photo.uri) ? photo : undefined),
    dropOthers: async () => undefined,
  });

  const photos = ['first', 'broken', 'last'].map((uri) => keptPhotos.keep({ uri } as PickedImage));
  const found = await Promise.all(photos.map(keptPhotos.find));
  expect(found.map((photo) => photo?.uri)).toEqual(['first', undefined, 'last']);
});
