import { SearchField } from '@/components/fields/SearchField';
import { FiltersList } from '@/components/lists/FiltersList';
import { PagedList } from '@/components/lists/PagedList';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useDebouncedText } from '@/components/searchModal/useDebouncedText';
import { useTranslation } from '@/i18n/useTranslation';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { type SearchableConversationsFilter, SearchableConversationsFilters } from '@/queries/paged/filters';
import { flattenInfiniteData } from '@/queries/paged/pages';
import { type ListedConversation, useInfiniteConversations } from '@/queries/paged/useInfiniteConversations';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useState } from 'react';
import { ConversationsListItem, ConversationsListItemSkeleton } from './ConversationsListItem';
import { SelectingConversationsOptions } from './SelectingConversationsOptions';
import { SelectionProvider, useConversationsSelection } from './SelectionContext';

/** Debounces the search, in milliseconds. */
const TIME_BEFORE_SEARCH = 400;

interface SearchableConversationsProps {
  onConversationPress: (conversation: ListedConversation) => void;
  /** Called with the conversations that the server has deleted. */
  onDeleted?: (conversationIds: number[]) => void;
}

/** The user's conversations, latest activity first, with a search field and filters. */
export function SearchableConversations({ onConversationPress, onDeleted }: SearchableConversationsProps) {
  const [filter, setFilter] = useState<SearchableConversationsFilter>('inbox');
  return (
    <SelectionProvider canDelete={filter !== 'trash'} onDeleted={onDeleted}>
      <SearchableConversationsList
        onConversationPress={onConversationPress}
        filter={filter}
        setFilter={setFilter}
      />
    </SelectionProvider>
  );
}

interface FilterProps {
  filter: SearchableConversationsFilter;
  setFilter: (filter: SearchableConversationsFilter) => void;
}

function SearchableConversationsList({
  onConversationPress,
  filter,
  setFilter,
}: Pick<SearchableConversationsProps, 'onConversationPress'> & FilterProps) {
  const { currentUser } = useCurrentUser();
  const { isSelecting } = useConversationsSelection();
  const [footerHeight, setFooterHeight] = useState(0);
  const [queryInput, setQueryInput] = useState('');
  const search = useDebouncedText(queryInput, TIME_BEFORE_SEARCH);
  const query = useInfiniteConversations({ search, filter, options: { gcTime: 0 } });

  return (
    <KeyboardAvoidingView style={{ flex: 1 }}>
      <PagedList
        query={query}
        items="conversations"
        renderItem={({ item }) => (
          <ConversationsListItem
            conversation={item}
            currentUserId={currentUser?.id}
            onConversationPress={onConversationPress}
          />
        )}
        skeleton={<ConversationsListItemSkeleton />}
        ListEmptyComponent={NoConversation}
        ListHeaderComponent={
          <SearchableConversationsListHeader
            queryInput={queryInput}
            setQueryInput={setQueryInput}
            filter={filter}
            setFilter={setFilter}
          />
        }
        contentContainerStyle={{ paddingBottom: isSelecting ? footerHeight : 0 }}
      />
      <SelectingConversationsOptions
        conversations={flattenInfiniteData(query.data, 'conversations')}
        onHeightChange={setFooterHeight}
      />
    </KeyboardAvoidingView>
  );
}

interface SearchableConversationsListHeaderProps extends FilterProps {
  queryInput: string;
  setQueryInput: (text: string) => void;
}

function SearchableConversationsListHeader({
  queryInput,
  setQueryInput,
  filter,
  setFilter,
}: SearchableConversationsListHeaderProps) {
  const { t } = useTranslation('conversations', { keyPrefix: 'searchableConversations' });
  const filters = Object.fromEntries(
    Object.values(SearchableConversationsFilters).map((id) => [id, { label: t(`filters.${id}`) }]),
  );

  return (
    <Box marginVertical="s">
      <SearchField
        marginHorizontal="m"
        marginBottom="sToM"
        value={queryInput}
        onChange={setQueryInput}
        placeholder={t('queryField.placeholder')}
      />
      <FiltersList
        filters={filters}
        selectedFilter={filter}
        onChange={(id) => setFilter(id as SearchableConversationsFilter)}
      />
    </Box>
  );
}

export function NoConversation() {
  const { t } = useTranslation('conversations', { keyPrefix: 'searchableConversations' });
  return (
    <Text color="highlighted" textAlign="center" margin="l">
      {t('noConversation')}
    </Text>
  );
}
