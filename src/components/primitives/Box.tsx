import { type ComponentProps } from 'react';
import { View } from 'react-native';
import { useTheme } from '../theme/useTheme';
import { BOX, resolveTokens, type TokenProps } from './tokens';

export type BoxProps = ComponentProps<typeof View> & TokenProps<typeof BOX>;

export function Box({ style, ...props }: BoxProps) {
  const { tokenStyle, otherProps } = resolveTokens(props, BOX, useTheme());
  return <View {...otherProps} style={[tokenStyle, style]} />;
}
