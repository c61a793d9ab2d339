import type { DropDocuments, OpenRemoteDocument } from './documents';

/** Browsers keep documents among their downloads, and show them there. */
export const openRemoteDocument: OpenRemoteDocument = async ({ url, headers, fileName }) => {
  const response = await fetch(url, { headers });
  if (!response.ok) throw new Error(`The document could not be downloaded: ${response.status}`);

  const link = document.createElement('a');
  link.href = URL.createObjectURL(await response.blob());
  link.download = fileName;
  link.click();
  // The browser reads the file a moment later.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

/** They are the browser's now. */
export const dropDocuments: DropDocuments = async () => {};
