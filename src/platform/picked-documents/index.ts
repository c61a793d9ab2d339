import { operatingSystem } from '../system';
import { getDocumentMimeType } from './getDocumentMimeType';
import type { PrepareDocumentForUpload } from './types';

export const prepareDocumentForUpload: PrepareDocumentForUpload = ({ name, mimeType, uri }) => ({
  name,
  type: mimeType || getDocumentMimeType(name),
  uri: operatingSystem === 'ios' ? uri.replace('file://', '') : uri,
});
