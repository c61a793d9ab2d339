import { Image as PlatformImage, type ImageProps as PlatformImageProps } from 'expo-image';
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

export type ImageProps = Omit<PlatformImageProps, keyof typeof IMAGE> & TokenProps<typeof IMAGE>;

export function Image({ style, ...props }: ImageProps) {
  const { tokenStyle, otherProps } = resolveTokens(props, IMAGE, useTheme());
  // Make images decorative unless they get a label: screen readers skip an image with an empty one.
  return (
    <PlatformImage
      accessibilityLabel=""
      {...otherProps}
      style={[tokenStyle as PlatformImageProps['style'], style]}
    />
  );
}
