import type { Message } from '@/api/records/message';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';

/** What the marketplace itself says, across the list. */
export function SystemMessage({ message }: { message: Message }) {
  return (
    <Box
      alignItems="center"
      marginTop="m"
      paddingVertical="s"
      paddingHorizontal="m"
      backgroundColor="conversationSystemMessageBackground"
    >
      <Text textAlign="center" fontSize={12}>
        {message.message.replace(/<[^>]*>/g, '')}
      </Text>
    </Box>
  );
}
