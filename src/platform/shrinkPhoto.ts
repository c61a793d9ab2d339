import { ImageManipulator, type ImageResult, SaveFormat } from 'expo-image-manipulator';

/** In pixels. */
const MAX_LENGTH = 2048;
const QUALITY = 0.8;

/** Makes a small JPEG copy, without the metadata that tells where the photo was taken. */
export async function shrinkPhoto(uri: string): Promise<ImageResult> {
  const context = ImageManipulator.manipulate(uri);
  const original = await context.renderAsync();
  const { width, height } = original;
  if (Math.max(width, height) > MAX_LENGTH)
    context.resize(width > height ? { width: MAX_LENGTH } : { height: MAX_LENGTH });
  const picture = await context.renderAsync();
  try {
    return await picture.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY });
  } finally {
    // Free the bitmaps now instead of at the next garbage collection.
    for (const bitmap of [original, picture, context]) bitmap.release();
  }
}
