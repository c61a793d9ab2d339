import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** In pixels. A phone's camera takes several times as many, and several megabytes. */
const MAX_LENGTH = 2048;
const QUALITY = 0.8;

interface Size {
  width?: number;
  height?: number;
}

/** A copy that travels fast, and tells nothing of the place where the photo was taken. */
export async function shrinkPhoto({ uri, ...size }: Size & { uri: string }): Promise<{ uri: string }> {
  const context = ImageManipulator.manipulate(uri);
  const smallerSize = getSmallerSize(size);
  if (smallerSize) context.resize(smallerSize);
  const picture = await context.renderAsync();
  try {
    return await picture.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY });
  } finally {
    // Both are whole pictures in a phone's memory, and would wait there for the garbage collector.
    picture.release();
    context.release();
  }
}

function getSmallerSize({ width = 0, height = 0 }: Size): Size | undefined {
  if (Math.max(width, height) <= MAX_LENGTH) return undefined;
  return width > height ? { width: MAX_LENGTH } : { height: MAX_LENGTH };
}
