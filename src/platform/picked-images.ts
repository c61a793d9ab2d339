import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import type { ImagePickerAsset } from 'expo-image-picker';
import { File } from 'expo-file-system';
import { shrinkPhoto } from './shrinkPhoto';
import { operatingSystem } from './system';

export type PickedImage = ImagePickerAsset;

/** Makes a small JPEG copy for the upload, without the metadata that tells where the photo was taken. */
export type CopyAsJpeg = (image: PickedImage) => Promise<PickedImage>;

/** Returns the size of a picked file in bytes, or undefined when it is unknown. */
export type GetPickedFileSize = (file: Pick<PickedImage, 'uri' | 'file'>) => Promise<number | undefined>;

export type ToFilePart = (image: PickedImage) => UploadFilePart;

export const copyAsJpeg: CopyAsJpeg = async ({ uri }) => ({
  ...(await shrinkPhoto(uri)),
  mimeType: 'image/jpeg',
});

/** Reads the size from the file, because the picker's `fileSize` is that of the original on Android. */
export const getPickedFileSize: GetPickedFileSize = async ({ uri }) => new File(uri).size || undefined;

export const toFilePart: ToFilePart = ({ uri }) => {
  const name = uri.slice(uri.lastIndexOf('/') + 1);
  const extension = /\.(\w+)$/.exec(name)?.[1];
  return {
    name,
    type: extension ? `image/${extension}` : 'image',
    uri: operatingSystem === 'ios' ? uri.replace('file://', '') : uri,
  };
};
