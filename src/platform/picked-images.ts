import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import type { ImagePickerAsset } from 'expo-image-picker';
import { File } from 'expo-file-system';
import { operatingSystem } from './system';

export type PickedImage = ImagePickerAsset;

/** In bytes; undefined when the size is unknown. */
export type GetPickedImageSize = (image: PickedImage) => Promise<number | undefined>;

export type ToFilePart = (image: PickedImage) => UploadFilePart;

/** On Android, `fileSize` is the size of the original, not of the copy that the picker returns. */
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
