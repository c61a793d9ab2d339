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
}

export type PrepareDocumentForUpload = (document: DocumentPickerAsset) => UploadFilePart;
