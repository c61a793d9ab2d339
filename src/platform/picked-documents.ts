import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import { shrinkPhoto } from './shrinkPhoto';
import { operatingSystem } from './system';
import { getDocumentMimeType } from './getDocumentMimeType';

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

export const prepareDocumentForUpload: PrepareDocumentForUpload = ({ name, mimeType, uri }) => ({
  name,
  type: mimeType || getDocumentMimeType(name),
  uri: operatingSystem === 'ios' ? uri.replace('file://', '') : uri,
});

export const copyAsJpeg: CopyAsJpeg = async (picture) => {
  const { uri } = await shrinkPhoto(picture);
  return { uri, name: picture.name.replace(/(\.\w+)?$/, '.jpeg'), mimeType: 'image/jpeg' };
};
