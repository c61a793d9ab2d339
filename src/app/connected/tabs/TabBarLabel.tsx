import { Text } from '@/components/primitives/Text';
import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import { StyleSheet, View } from 'react-native';

export function TabBarLabel({ focused, children }: { focused: boolean; children: string }) {
  return (
    <View style={styles.overPadding}>
      <Text
        numberOfLines={1}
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
