import type { RouteOf } from '@/app/routes';
import { Box } from '@/components/primitives/Box';
import { useRoute } from '@react-navigation/native';
import { Conversation } from './Conversation';

export function ConversationScreen() {
  const { params } = useRoute<RouteOf<'Conversation'>>();
  return (
    <Box flex={1} backgroundColor="background">
      {/* A notification may open another conversation in the same screen: the key remounts the content. */}
      <Conversation key={params.conversationId} {...params} />
    </Box>
  );
}
