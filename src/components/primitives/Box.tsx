import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { useTheme } from '../theme/useTheme';
import { BOX, resolveTokens, type TokenProps } from './tokens';

export type BoxProps = ViewProps & TokenProps<typeof BOX> & { ref?: Ref<View> };

export function Box({ style, ...props }: BoxProps) {
  const { tokenStyle, otherProps } = resolveTokens(props, BOX, useTheme());
  return <View {...otherProps} style={[tokenStyle, style]} />;
}
