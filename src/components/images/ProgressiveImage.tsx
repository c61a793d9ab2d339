import { Box, type BoxProps } from '../primitives/Box';
import { buildCloudinaryUrl } from './buildCloudinaryUrl';
import { Image, type ImageProps } from './Image';
import type { ImagePreset } from './ImagePreset';

const CROSS_FADE_DURATION = 1000;

interface ProgressiveImageProps extends Omit<BoxProps, 'children'> {
  /** The image's key in the image service. */
  urlKey?: string | null;
  preset: ImagePreset;
  /** A blurred preview that is shown until the image has loaded. */
  blurhash?: string | null;
  imageProps?: ImageProps;
}

export function ProgressiveImage({ urlKey, preset, blurhash, imageProps, ...props }: ProgressiveImageProps) {
  return (
    <Box flex={1} width="100%" {...props}>
      <Image
        flex={1}
        width="100%"
        source={urlKey ? buildCloudinaryUrl({ key: urlKey, preset }) : undefined}
        placeholder={blurhash ? { blurhash } : undefined}
        // List rows are recycled: a new key removes the last item's image before the new one has loaded.
        recyclingKey={urlKey}
        transition={blurhash ? CROSS_FADE_DURATION : undefined}
        {...imageProps}
      />
    </Box>
  );
}
