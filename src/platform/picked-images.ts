import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import type { ImagePickerAsset } from 'expo-image-picker';
import { File } from 'expo-file-system';
import { operatingSystem } from './system';

export type PickedImage = ImagePickerAsset;

/** Returns the size of a picked image in bytes, or undefined when it is unknown. */
export type GetPickedImageSize = (image: PickedImage) => Promise<number | undefined>;

export type ToFilePart = (image: PickedImage) => UploadFilePart;

/** Reads the size from the file on Android, where `fileSize` is that of the original and not of the picker's copy. */
export const getPickedImageSize: GetPickedImageSize = async ({ uri, fileSize }) => {
  if (operatingSystem === 'ios') return fileSize;
  const { exists, size } = new File(uri).info();
  return exists ? size : undefined;
};

export const toFilePart: ToFilePart = ({ uri }) => {
  const name = uri.slice(uri.lastIndexOf('/') + 1);
  const extension = /\.(\w+)$/.exec(name)?.[1];
  return {
    name,
    type: extension ? `image/${extension}` : 'image',
    uri: operatingSystem === 'ios' ? uri.replace('file://', '') : uri,
  };
};
