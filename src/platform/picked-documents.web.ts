import { getDocumentAsync } from 'expo-document-picker';
import type { PickDocument, PrepareDocumentForUpload } from './picked-documents';

export const pickDocument: PickDocument = async (type) => (await getDocumentAsync({ type })).assets?.[0];

export const prepareDocumentForUpload: PrepareDocumentForUpload = ({ file }) => {
  if (!file) throw new Error('The document has no file any more.');
  return file;
};
