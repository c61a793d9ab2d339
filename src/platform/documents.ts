import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { Share } from 'react-native';
import { createRandomId } from './random-id';
import { operatingSystem } from './system';

export interface RemoteDocument {
  url: string;
  headers: Record<string, string>;
  /**
   * The name of the file, with its extension. An existing document of this name is replaced once the download is
   * complete.
   */
  fileName: string;
}

/** Downloads a PDF file, keeps it on the device and opens it in the system's viewer. Rejects if any step fails. */
export type OpenRemoteDocument = (document: RemoteDocument) => Promise<void>;

/** Deletes all downloaded documents. */
export type DropDocuments = () => Promise<void>;

const FLAG_GRANT_READ_URI_PERMISSION = 1;

export const openRemoteDocument: OpenRemoteDocument = async (document) => {
  const file = await download(document);
  if (operatingSystem === 'ios') {
    // Do not wait: if the user opens the print dialog and cancels it, the promise never settles.
    Share.share({ url: file.uri }).catch(() => {});
    return;
  }
  await startActivityAsync('android.intent.action.VIEW', {
    data: file.contentUri,
    type: 'application/pdf',
    flags: FLAG_GRANT_READ_URI_PERMISSION,
  });
};

export const dropDocuments: DropDocuments = async () => {
  for (const file of Paths.document.list())
    if (file instanceof File && file.extension === '.pdf') file.delete();
};

async function download(document: RemoteDocument, tries = 2): Promise<File> {
  const { url, headers, fileName } = document;
  const arriving = new File(Paths.cache, createRandomId());
  try {
    await File.downloadFileAsync(url, arriving, { headers });
    if (isWebPage(arriving)) throw new Error('A web page came in place of the document.');
    const file = new File(Paths.document, fileName);
    await arriving.move(file, { overwrite: true });
    return file;
  } catch (error) {
    // Delete the part of the file that was downloaded before the failure.
    if (arriving.exists) arriving.delete();
    if (tries === 1) throw error;
    // Android gives up after 10 seconds without a byte. The server may need longer for a new document: try again.
    return download(document, tries - 1);
  }
}

/** Whether the downloaded file is a web page: public networks answer any request with their sign-in page at first. */
function isWebPage(file: File): boolean {
  const handle = file.open();
  const start = String.fromCharCode(...handle.readBytes(16));
  handle.close();
  return /^[^%]*</.test(start);
}
