import type { PickedImage } from './picked-images';
import { createKeptPhotos } from './createKeptPhotos';
import { shrinkPhoto } from './shrinkPhoto';

const openFolder = () => caches.open('kept-photos');

const toAddress = ({ fileName }: Pick<PickedImage, 'fileName'>) => `/${fileName}`;

export const keptPhotos = createKeptPhotos({
  copy: async (photo, fileName) => {
    const { uri } = await shrinkPhoto(photo.uri);
    const content = await fetch(uri);
    const folder = await openFolder();
    await folder.put(toAddress({ fileName }), new Response(await content.blob()));
  },

  find: async (photo) => {
    const folder = await openFolder();
    const content = await (await folder.match(toAddress(photo)))?.blob();
    if (!content || !photo.fileName) return undefined;
    const file = new File([content], photo.fileName, { type: 'image/jpeg' });
    return { ...photo, uri: URL.createObjectURL(file), file };
  },

  dropOthers: async (photos) => {
    const folder = await openFolder();
    const addresses = photos.map(toAddress);
    const others = (await folder.keys()).filter(({ url }) => !addresses.includes(new URL(url).pathname));
    await Promise.all(others.map((photo) => folder.delete(photo)));
  },
});
