import type { PickedImage } from '../picked-images/types';
import { createRandomId } from '../random-id';
import { shrinkPhoto } from './shrinkPhoto';
import type { KeptPhotos } from './types';

const openFolder = () => caches.open('kept-photos');

const toAddress = ({ fileName }: Pick<PickedImage, 'fileName'>) => `/${fileName}`;

export const keptPhotos: KeptPhotos = {
  keep: async (photo) => {
    const { uri, width, height } = await shrinkPhoto(photo);
    const content = await (await fetch(uri)).blob();
    const fileName = `${createRandomId()}.jpeg`;
    const folder = await openFolder();
    await folder.put(toAddress({ fileName }), new Response(content));
    return { uri, width, height, fileName, file: new File([content], fileName, { type: content.type }) };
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
};
