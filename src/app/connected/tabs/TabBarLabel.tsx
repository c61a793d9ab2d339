import { Text } from '@/components/primitives/Text';
import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import { StyleSheet, View } from 'react-native';

/** Any larger, the labels would run into each other. */
const MAX_ENLARGEMENT = 1.4;

export function TabBarLabel({ focused, children }: { focused: boolean; children: string }) {
  return (
    <View style={styles.overPadding}>
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_ENLARGEMENT}
        fontSize={FONTS_SIZES.tabBarLabel}
        lineHeight={getLineHeight(FONTS_SIZES.tabBarLabel)}
        fontFamily={focused ? 'semiBold' : 'regular'}
        customColor={focused ? 'navBarItemFocusedText' : 'navBarItemText'}
      >
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The longest label needs the whole of its tab on the narrowest phones.
  overPadding: { marginHorizontal: -5, flexShrink: 0 },
});
