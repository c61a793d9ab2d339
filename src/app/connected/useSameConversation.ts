import { NavigationContainerRefContext, type Route } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import type { ConnectedStackRoutes, TabRoutes } from '../routes';

type ConversationRoute =
  | Route<'Conversation', ConnectedStackRoutes['Conversation']>
  | Route<'CombinedConversations', TabRoutes['CombinedConversations']>
  | Route<'ConversationsList', undefined>;

/**
 * Keeps the conversation on screen when the window of an iPad becomes narrower or wider than a tablet's. Tablets show
 * conversations in their tab, phones on a screen of its own.
 */
export function useSameConversation(isTablet: boolean): void {
  const navigation = use(NavigationContainerRefContext);
  const [layout, setLayout] = useState<{ isTablet: boolean; route?: object }>({ isTablet });
  // Read the open screen while rendering: the navigators then drop the screens that the new layout does not have.
  if (layout.isTablet !== isTablet) setLayout({ isTablet, route: navigation?.getCurrentRoute() });

  const openAgain = useEffectEvent(() => {
    const { name, params } = (layout.route ?? {}) as Partial<ConversationRoute>;
    if (name !== 'Conversation' && name !== 'CombinedConversations' && name !== 'ConversationsList') return;
    const tab = isTablet ? { screen: 'CombinedConversations', params } : { screen: 'ConversationsList' };
    navigation?.navigate('ConnectedBottomTab', tab);
    if (!isTablet && params?.conversationId) navigation?.navigate('Conversation', params);
  });
  useEffect(() => openAgain(), [layout]);
}
