import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** In pixels. */
const MAX_LENGTH = 2048;
const QUALITY = 0.8;

interface Size {
  width?: number;
  height?: number;
}

/** Makes a small JPEG copy, without the metadata that tells where the photo was taken. */
export async function shrinkPhoto({ uri, ...size }: Size & { uri: string }): Promise<{ uri: string }> {
  const context = ImageManipulator.manipulate(uri);
  const smallerSize = getSmallerSize(size);
  if (smallerSize) context.resize(smallerSize);
  const picture = await context.renderAsync();
  try {
    return await picture.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY });
  } finally {
    // Free both bitmaps now instead of at the next garbage collection.
    picture.release();
    context.release();
  }
}

function getSmallerSize({ width = 0, height = 0 }: Size): Size | undefined {
  if (Math.max(width, height) <= MAX_LENGTH) return undefined;
  return width > height ? { width: MAX_LENGTH } : { height: MAX_LENGTH };
}
