import type { GetPickedImageSize, ToFilePart } from './picked-images';

export const getPickedImageSize: GetPickedImageSize = async ({ file }) => file?.size;

/** A picture that the page remembers from an earlier visit has lost its file. */
export const toFilePart: ToFilePart = ({ file }) => {
  if (!file) throw new Error('The picture has no file any more.');
  return file;
};
