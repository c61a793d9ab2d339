import type { PrepareDocumentForUpload } from './types';

export const prepareDocumentForUpload: PrepareDocumentForUpload = ({ file }) => {
  if (!file) throw new Error('The document has no file any more.');
  return file;
};
