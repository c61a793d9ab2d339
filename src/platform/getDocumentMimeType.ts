/** What a file is by its name, for pictures and PDF files. */
export function getDocumentMimeType(name: string): string {
  const extension = /\.(\w+)$/.exec(name)?.[1]?.toLowerCase();
  if (extension === 'pdf') return 'application/pdf';
  return `image/${extension ?? '*'}`;
}
