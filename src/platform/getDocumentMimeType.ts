/** The MIME type of an image or PDF file by its extension. */
export function getDocumentMimeType(name: string): string {
  const extension = /\.(\w+)$/.exec(name)?.[1]?.toLowerCase();
  if (extension === 'pdf') return 'application/pdf';
  return `image/${extension ?? '*'}`;
}
