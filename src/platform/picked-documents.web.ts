import { getDocumentAsync } from 'expo-document-picker';
import type { CopyAsJpeg, PickDocument, PrepareDocumentForUpload } from './picked-documents';
import { shrinkPhoto } from './shrinkPhoto';

export const pickDocument: PickDocument = async (type) => (await getDocumentAsync({ type })).assets?.[0];

export const prepareDocumentForUpload: PrepareDocumentForUpload = ({ file }) => {
  if (!file) throw new Error('The document has no file any more.');
  return file;
};

export const copyAsJpeg: CopyAsJpeg = async (picture) => {
  const { uri } = await shrinkPhoto(picture);
  const content = await fetch(uri);
  const name = picture.name.replace(/(\.\w+)?$/, '.jpeg');
  return { uri, name, file: new File([await content.blob()], name, { type: 'image/jpeg' }) };
};
