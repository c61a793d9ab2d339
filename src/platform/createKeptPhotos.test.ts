import type { PickedImage } from './picked-images';
import { createKeptPhotos } from './createKeptPhotos';

test('a photo is found once its copy is made, and never when it cannot be read', async () => {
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
