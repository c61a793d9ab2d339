import { Text } from '@/components/primitives/Text';
import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';

export function TabBarLabel({ focused, children }: { focused: boolean; children: string }) {
  return (
    <Text
      numberOfLines={1}
      flexShrink={0}
      fontSize={FONTS_SIZES.tabBarLabel}
      lineHeight={getLineHeight(FONTS_SIZES.tabBarLabel)}
      fontFamily={focused ? 'semiBold' : 'regular'}
      customColor={focused ? 'navBarItemFocusedText' : 'navBarItemText'}
    >
      {children}
    </Text>
  );
}
