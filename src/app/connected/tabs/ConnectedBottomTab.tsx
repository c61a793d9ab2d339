import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { ScreenBoundary } from '@/components/page/ErrorBoundary';
import { Text } from '@/components/primitives/Text';
import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { Layer } from '@/platform/layers';
import { stayWhileHeld, withRules } from '@/platform/stack/openingRules';
import { operatingSystem } from '@/platform/system';
import { useOpenPayment } from '@/screens/booking/payment/openPayment';
import { useCurrentUser } from '@/session/useCurrentUser';
import { type BottomTabBarButtonProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TabRoutes } from '../../routes';
import { getConnectedBottomTabScreens } from './getConnectedBottomTabScreens';

const { Navigator, Screen } = createBottomTabNavigator<TabRoutes>();

const CONVERSATION_TABS: (keyof TabRoutes)[] = ['ConversationsList', 'CombinedConversations'];

/** The tabs of the signed-in user's role. */
export function ConnectedBottomTab() {
  const isTablet = useIsTablet();
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { currentUser } = useCurrentUser();
  useOpenPayment();
  if (!currentUser) return null;

  const roles = { role: currentUser.role, customerRole: currentUser.customer_role };
  const waitingConversations = currentUser.unread_or_action_needed_conversation_count;
  const hasHomeIndicator = operatingSystem === 'ios' && bottom > 0;

  return (
    <Navigator
      UNSTABLE_router={withRules(stayWhileHeld)}
      screenLayout={({ children }) => <TabLayer>{children}</TabLayer>}
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarLabelPosition: 'below-icon',
        tabBarButton: (props) => <TabButton {...props} />,
        tabBarStyle: {
          elevation: 0,
          borderTopWidth: 1,
          borderTopColor: 'rgba(0, 0, 0, .04)',
          marginBottom: hasHomeIndicator ? 0 : spacing.xsToS,
        },
      }}
    >
      {getConnectedBottomTabScreens({ ...roles, t, isTablet }).map(
        ({ name, component, label, renderIcon, initialParams, listeners }) => (
          <Screen
            key={name}
            name={name}
            component={component}
            initialParams={initialParams}
            listeners={listeners}
            options={{
              // The label for screen readers includes the number of waiting conversations, for which the icon has a
              // bubble.
              tabBarAccessibilityLabel:
                waitingConversations && CONVERSATION_TABS.includes(name)
                  ? `${label}, ${waitingConversations}`
                  : label,
              tabBarLabel: ({ focused }) => <TabBarLabel focused={focused}>{label}</TabBarLabel>,
              tabBarIcon: renderIcon,
            }}
          />
        ),
      )}
    </Navigator>
  );
}

/** The screens of other tabs stay mounted behind the current one: hide them from the keyboard and screen readers. */
function TabLayer({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <Layer isCovered={!isFocused} isOutOfSight={!isFocused} style={styles.fill}>
      <ScreenBoundary>{children}</ScreenBoundary>
    </Layer>
  );
}

/**
 * Unlike the library's button, this one ignores the second press of a double press whose first press has closed a
 * screen above the tabs.
 */
function TabButton({ role, style, children, onPress, ...props }: BottomTabBarButtonProps) {
  return (
    <PressableHighlight
      role={role}
      style={style}
      aria-label={props['aria-label']}
      aria-selected={props['aria-selected']}
      // iPhones with a very large text size show this title while the finger rests on the tab.
      accessibilityShowsLargeContentViewer
      accessibilityLargeContentTitle={props.accessibilityLargeContentTitle}
      onPress={onPress}
    >
      {children}
    </PressableHighlight>
  );
}

/** How far the labels grow with the system's text size. Larger ones would be cut off on phones 360 points wide. */
const MAX_ENLARGEMENT = 1.25;

function TabBarLabel({ focused, children }: { focused: boolean; children: string }) {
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
  fill: { flex: 1 },
  // Let a label extend over the padding of its tab: on the narrowest phones, the longest one needs the full width.
  overPadding: { marginHorizontal: -5, flexShrink: 0 },
});
