import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import { SearchableConversations } from './SearchableConversations';

export function ConversationsListScreen() {
  const { t } = useTranslation('conversations', { keyPrefix: 'searchableConversations' });
  const navigation = useNavigation();
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader label={t('screenHeaderTitle')} />
      <SearchableConversations
        onConversationPress={({ id, ride }) =>
          navigation.navigate('Conversation', { conversationId: id, rideId: ride.id })
        }
      />
    </Box>
  );
}
