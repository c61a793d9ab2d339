import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import { getDocumentAsync } from 'expo-document-picker';
import { Directory, Paths } from 'expo-file-system';
import { getDocumentMimeType } from './getDocumentMimeType';
import { getPickedFileSize } from './picked-images';
import { operatingSystem } from './system';

/** A chosen file, as forms hold it until it is uploaded. */
export interface DocumentPickerAsset {
  name: string;
  uri: string;
  /** In bytes. */
  size?: number;
  mimeType?: string;
  lastModified?: number;
  /** Browsers only. */
  file?: File;
}

/** Opens the system's file picker. Resolves to nothing when the user closes it without choosing a file. */
export type PickDocument = (mimeTypes: string | string[]) => Promise<DocumentPickerAsset | undefined>;

export type PrepareDocumentForUpload = (document: DocumentPickerAsset) => UploadFilePart;

export const pickDocument: PickDocument = async (type) => {
  const { assets } = await getDocumentAsync({ type });
  if (operatingSystem === 'ios') deleteSystemCopies();
  const document = assets?.[0];
  // Read the size of the picker's copy, because mail and cloud apps on Android do not tell the size of the original.
  return document && { ...document, size: await getPickedFileSize(document) };
};

/**
 * iOS copies a chosen file into "tmp/<bundle id>-Inbox". The picker's package copies it from there into the cache
 * folder, and leaves the first copy behind.
 */
function deleteSystemCopies() {
  try {
    const folders = new Directory(Paths.cache, '../../tmp').list();
    for (const folder of folders) if (folder.name.endsWith('-Inbox')) folder.delete();
  } catch {
    // Ignore the failure: the chosen file is usable all the same, and the next pick deletes what is left.
  }
}

export const prepareDocumentForUpload: PrepareDocumentForUpload = ({ name, mimeType, uri }) => ({
  name,
  type: mimeType || getDocumentMimeType(name),
  uri: operatingSystem === 'ios' ? uri.replace('file://', '') : uri,
});
