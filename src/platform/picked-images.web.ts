import type { GetPickedImageSize, ToFilePart } from './picked-images';

export const getPickedImageSize: GetPickedImageSize = async ({ file }) => file?.size;

/** Drafts are stored without their files: a picture that was chosen before a reload of the page has none. */
export const toFilePart: ToFilePart = ({ file }) => {
  if (!file) throw new Error('The picture has no file any more.');
  return file;
};
