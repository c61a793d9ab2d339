import type { DropDocuments, OpenRemoteDocument } from './documents';

/** Browsers save the document in their downloads folder. */
export const openRemoteDocument: OpenRemoteDocument = async ({ url, headers, fileName }) => {
  const response = await fetch(url, { headers });
  if (!response.ok) throw new Error(`The document could not be downloaded: ${response.status}`);

  const link = document.createElement('a');
  link.href = URL.createObjectURL(await response.blob());
  link.download = fileName;
  link.click();
  // Keep the object URL for a while, because the download reads it after `click` has returned.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

/** Pages cannot delete files from the downloads folder. */
export const dropDocuments: DropDocuments = async () => {};
