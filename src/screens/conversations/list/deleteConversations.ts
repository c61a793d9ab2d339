import { apiClient } from '@/api/apiClient';
import { isRefusal } from '@/api/getErrorFromResponse';
import { unwrap } from '@/api/unwrap';
import { noteUser } from '@/core/applicationStore';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { USE_INFINITE_CONVERSATIONS_QUERY_KEY } from '@/queries/paged/useInfiniteConversations';
import { queryClient } from '@/queries/queryClient';
import type { SelectedConversation } from './SelectionContext';

interface Deletion extends WithTranslation {
  selectedConversations: readonly SelectedConversation[];
}

/** Removes conversations from the cached lists at once, and restores them if the request fails. */
export async function deleteConversations(deletion: Deletion): Promise<void> {
  const lists = queryClient.getQueriesData({ queryKey: [USE_INFINITE_CONVERSATIONS_QUERY_KEY] });
  const answer = deleteSelectedConversationsMutation(deletion);
  const hasLeft = noteUser();
  const { handleConversationChange } = QUERIES_MANIPULATORS.conversations;
  try {
    for (const { conversationId } of deletion.selectedConversations)
      await handleConversationChange({ conversationId, kind: 'remove', answer });
    await answer;
  } catch (error) {
    // Restore the lists without a refetch, which would fail too if the server is unreachable.
    if (!hasLeft()) for (const [queryKey, list] of lists) queryClient.setQueryData(queryKey, list);
    throw error;
  }
}

async function deleteSelectedConversationsMutation({ selectedConversations, t }: Deletion): Promise<void> {
  const tell = (message: string) => log('deleteSelectedConversationsMutation', message);
  const names = selectedConversations.map(
    ({ rideId, conversationId }) => `Ride: ${rideId} & Conversation: ${conversationId}`,
  );
  tell(`Requesting deletion of selected conversations: ${names.join(', ')}`);

  const [first, ...others] = selectedConversations;
  if (!first) return;
  const { rides, conversations } = apiClient.endpoints;
  tell(others.length === 0 ? 'Archiving only one conversation...' : 'Running batch archive...');
  const archive = async () => {
    const response =
      others.length === 0
        ? await rides.archiveRideConversation(first)
        : await conversations.batchArchiveConversations(
            selectedConversations.map(({ conversationId }) => conversationId),
          );
    unwrap<unknown>(response, t);
  };
  try {
    await archive();
  } catch (error) {
    if (isRefusal(error)) throw error;
    // The answer was lost: send the request again, which has no effect on deleted conversations.
    await archive();
  }
  tell('Finished archiving!');
}
