import type { UploadFilePart } from '@/api/transport/jsonToFormData';

/** A file as forms hold it until it is sent. */
export interface DocumentPickerAsset {
  name: string;
  uri: string;
  /** In bytes. */
  size?: number;
  mimeType?: string;
  lastModified?: number;
  /** Browsers only. */
  file?: File;
  /** Of pictures, in pixels. */
  width?: number;
  height?: number;
}

export type PrepareDocumentForUpload = (document: DocumentPickerAsset) => UploadFilePart;

/** Makes a picture small enough to travel, readable for everybody, and silent about the place where it was taken. */
export type CopyAsJpeg = (picture: DocumentPickerAsset) => Promise<DocumentPickerAsset>;
