import { shrinkPhoto } from '../picked-images/shrinkPhoto';
import { operatingSystem } from '../system';
import { getDocumentMimeType } from './getDocumentMimeType';
import type { CopyAsJpeg, PrepareDocumentForUpload } from './types';

export const prepareDocumentForUpload: PrepareDocumentForUpload = ({ name, mimeType, uri }) => ({
  name,
  type: mimeType || getDocumentMimeType(name),
  uri: operatingSystem === 'ios' ? uri.replace('file://', '') : uri,
});

export const copyAsJpeg: CopyAsJpeg = async (picture) => {
  const { uri } = await shrinkPhoto(picture);
  return { uri, name: picture.name.replace(/(\.\w+)?$/, '.jpeg'), mimeType: 'image/jpeg' };
};
