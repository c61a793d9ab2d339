import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { copyAsJpeg, prepareDocumentForUpload, type DocumentPickerAsset } from '@/platform/picked-documents';
import { getDocumentMimeType } from '@/platform/getDocumentMimeType';
import { dropPickedFiles } from '@/platform/picked-files';
import type { PickedImage } from '@/platform/picked-images';

/** A picture of the camera or the library, as one of the files to send. */
export function toDocument({ uri, width, height, file }: PickedImage): DocumentPickerAsset {
  // The address that a browser gives to a file does not end in its name.
  return { uri, name: file?.name ?? uri.split(/[/\\]/).pop() ?? uri, width, height, file };
}

/** Sends papers and portraits, the pictures among them as JPEG. What has arrived goes from the device. */
export async function sendPickedFiles<Answer extends { ok: boolean }>(
  files: DocumentPickerAsset[],
  send: (parts: UploadFilePart[]) => Promise<Answer>,
): Promise<Answer> {
  const parts: UploadFilePart[] = [];
  const copies: DocumentPickerAsset[] = [];
  try {
    // One after the other: a picture takes much memory while it is made smaller.
    for (const file of files) {
      const isPicture = (file.mimeType || getDocumentMimeType(file.name)).startsWith('image/');
      // What this device cannot read the server refuses, and says why.
      const copy = isPicture && (await copyAsJpeg(file).catch(() => undefined));
      if (copy) copies.push(copy);
      parts.push(prepareDocumentForUpload(copy || file));
    }
    const answer = await send(parts);
    if (answer.ok) forgetFiles(files);
    return answer;
  } finally {
    forgetFiles(copies);
  }
}

/** For files that the server has. */
export function forgetFiles(files: DocumentPickerAsset[]): void {
  try {
    dropPickedFiles(files.map(({ uri }) => uri));
  } catch (error) {
    ErrorMonitoring.exception(error);
  }
}
