import type { ComponentProps } from 'react';
import { SafeAreaView as PlatformSafeAreaView } from 'react-native-safe-area-context';
import { useTheme } from '../theme/useTheme';
import { BACKGROUND_COLOR, LAYOUT, resolveTokens, SPACING, type TokenProps } from './tokens';

const SAFE_AREA_VIEW = { ...LAYOUT, ...SPACING, ...BACKGROUND_COLOR } as const;

type SafeAreaViewProps = ComponentProps<typeof PlatformSafeAreaView> & TokenProps<typeof SAFE_AREA_VIEW>;

export function SafeAreaView({ style, ...props }: SafeAreaViewProps) {
  const { tokenStyle, otherProps } = resolveTokens(props, SAFE_AREA_VIEW, useTheme());
  return <PlatformSafeAreaView {...otherProps} style={[tokenStyle, style]} />;
}
