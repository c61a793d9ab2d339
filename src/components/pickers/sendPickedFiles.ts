import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { copyAsJpeg, prepareDocumentForUpload, type DocumentPickerAsset } from '@/platform/picked-documents';
import { getDocumentMimeType } from '@/platform/getDocumentMimeType';
import { dropPickedFiles } from '@/platform/picked-files';
import type { PickedImage } from '@/platform/picked-images';

/** Converts an image from the camera or the library to a file for `sendPickedFiles`. */
export function toDocument({ uri, width, height, file }: PickedImage): DocumentPickerAsset {
  // Prefer the name of the `File` in browsers, where the URI does not contain it.
  return { uri, name: file?.name ?? uri.split(/[/\\]/).pop() ?? uri, width, height, file };
}

/**
 * Uploads documents and portraits, with images converted to JPEG. Files that the server has accepted are deleted from
 * the device.
 */
export async function sendPickedFiles<Answer extends { ok: boolean }>(
  files: DocumentPickerAsset[],
  send: (parts: UploadFilePart[]) => Promise<Answer>,
): Promise<Answer> {
  const parts: UploadFilePart[] = [];
  const copies: DocumentPickerAsset[] = [];
  try {
    // Convert one image after the other: each needs a lot of memory.
    for (const file of files) {
      const isPicture = (file.mimeType || getDocumentMimeType(file.name)).startsWith('image/');
      // Send an image that this device cannot convert unchanged: the server refuses it and says why.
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

/** Deletes files from the device that the server has accepted. */
export function forgetFiles(files: DocumentPickerAsset[]): void {
  try {
    dropPickedFiles(files.map(({ uri }) => uri));
  } catch (error) {
    ErrorMonitoring.exception(error);
  }
}
