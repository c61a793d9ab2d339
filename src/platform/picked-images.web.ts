import type { CopyAsJpeg, GetPickedFileSize, ToFilePart } from './picked-images';
import { shrinkPhoto } from './shrinkPhoto';

export const copyAsJpeg: CopyAsJpeg = async ({ uri, file }) => {
  const copy = await shrinkPhoto(uri);
  const content = await fetch(copy.uri);
  const name = (file?.name ?? '').replace(/(\.\w+)?$/, '.jpeg');
  return { ...copy, file: new File([await content.blob()], name, { type: 'image/jpeg' }) };
};

export const getPickedFileSize: GetPickedFileSize = async ({ file }) => file?.size;

/** Drafts are stored without their files: a picture that was chosen before a reload of the page has no `file`. */
export const toFilePart: ToFilePart = ({ file }) => {
  if (!file) throw new Error('The picture has no file any more.');
  return file;
};
