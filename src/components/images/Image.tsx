import { Image as PlatformImage, type ImageProps as PlatformImageProps } from 'expo-image';
import { useRef } from 'react';
import {
  BACKGROUND_COLOR,
  BORDER,
  LAYOUT,
  resolveTokens,
  SPACING,
  type TokenProps,
} from '../primitives/tokens';
import { useTheme } from '../theme/useTheme';

const IMAGE = { ...SPACING, ...BACKGROUND_COLOR, ...BORDER, ...LAYOUT } as const;

/** The pauses in milliseconds before an image that has failed is loaded again. */
const RETRY_PAUSES = [5000, 15_000, 45_000, 120_000];

export type ImageProps = Omit<PlatformImageProps, keyof typeof IMAGE> & TokenProps<typeof IMAGE>;

export function Image({ style, ...props }: ImageProps) {
  const { tokenStyle, otherProps } = resolveTokens(props, IMAGE, useTheme());
  const image = useRef<PlatformImage>(null);
  const failures = useRef(0);

  // iPhones do not load an image again by themselves after the connection was lost.
  const retryLater = () => {
    const pause = RETRY_PAUSES[failures.current];
    failures.current += 1;
    if (pause) setTimeout(() => void image.current?.reloadAsync(), pause);
  };

  // Make images decorative unless they get a label: screen readers skip an image with an empty label.
  return (
    <PlatformImage
      ref={image}
      accessibilityLabel=""
      onLoad={() => (failures.current = 0)}
      onError={retryLater}
      {...otherProps}
      style={[tokenStyle as PlatformImageProps['style'], style]}
    />
  );
}
