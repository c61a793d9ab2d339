import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import type { ImagePickerAsset } from 'expo-image-picker';

/** A picture as the device's picker returns it. */
export type PickedImage = ImagePickerAsset;

/** In bytes; nothing when it cannot be told. */
export type GetPickedImageSize = (image: PickedImage) => Promise<number | undefined>;

export type ToFilePart = (image: PickedImage) => UploadFilePart;
