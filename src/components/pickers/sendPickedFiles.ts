import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { prepareDocumentForUpload, type DocumentPickerAsset } from '@/platform/picked-documents';
import { dropPickedFiles } from '@/platform/picked-files';
import { copyAsJpeg, type PickedImage } from '@/platform/picked-images';

/**
 * Replaces a picked image by the small JPEG copy that is uploaded. An image that this device cannot convert stays as it
 * is: the server refuses it and says why.
 */
export async function shrinkImage(image: PickedImage): Promise<PickedImage> {
  const copy = await copyAsJpeg(image).catch(() => undefined);
  if (copy) forgetFiles([image]);
  return copy ?? image;
}

/** Converts an image from the camera or the library to a file for `sendPickedFiles`. */
export function toDocument({ uri, mimeType, file }: PickedImage): DocumentPickerAsset {
  // Prefer the name of the `File` in browsers, where the URI does not contain it.
  return { uri, name: file?.name ?? uri.split(/[/\\]/).pop() ?? uri, mimeType, file };
}

/** Uploads documents and portraits. Files that the server has accepted are deleted from the device. */
export async function sendPickedFiles<Answer extends { ok: boolean }>(
  files: DocumentPickerAsset[],
  send: (parts: UploadFilePart[]) => Promise<Answer>,
): Promise<Answer> {
  const answer = await send(files.map(prepareDocumentForUpload));
  if (answer.ok) forgetFiles(files);
  return answer;
}

/** Deletes files from the device that are no longer needed. */
export function forgetFiles(files: { uri: string }[]): void {
  try {
    dropPickedFiles(files.map(({ uri }) => uri));
  } catch (error) {
    ErrorMonitoring.exception(error);
  }
}
