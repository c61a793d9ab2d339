import { ActionButton } from '@/components/actions/ActionButton';
import { useServerAction } from '@/components/actions/useServerAction';
import { Button } from '@/components/buttons/Button';
import { FloatingFooter } from '@/components/page/FloatingFooter';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { SPRING_CONFIG_PRESETS } from '@/components/theme/springs';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import type { ListedConversation } from '@/queries/paged/useInfiniteConversations';
import { useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';
import { deleteConversations } from './deleteConversations';
import { useConversationsSelection } from './SelectionContext';

interface SelectingConversationsOptionsProps {
  /** The conversations in the list. Selected ones that the search or the filter hides are not deleted. */
  conversations: readonly ListedConversation[];
  onHeightChange: (height: number) => void;
}

/** The buttons for the selected conversations, floating over the end of the list. */
export function SelectingConversationsOptions({
  conversations,
  onHeightChange,
}: SelectingConversationsOptionsProps) {
  const { t } = useTranslation('conversations', {
    keyPrefix: 'searchableConversations.selectingConversationsOptions',
  });
  const { isSelecting, setIsSelecting } = useConversationsSelection();
  const deletion = useDeleteSelectedConversations(conversations);
  const entrance = useEntrance(isSelecting);

  return (
    <FloatingFooter
      isShown={isSelecting}
      fadeDuration={100}
      paddingBottom="sToM"
      onHeightChange={onHeightChange}
    >
      <AnimatedBox flexDirection="row" gap="s" style={entrance}>
        <Button
          flex={1}
          size="small"
          variant="containedShadowed"
          color="secondary"
          onPress={() => setIsSelecting(false)}
        >
          {t('cancel')}
        </Button>
        <ActionButton flex={1} size="small" variant="containedShadowed" action={deletion}>
          {t('delete')}
        </ActionButton>
      </AnimatedBox>
    </FloatingFooter>
  );
}

function useDeleteSelectedConversations(conversations: readonly ListedConversation[]) {
  const { t } = useTranslation();
  const { t: tDeleted } = useTranslation('conversations', {
    keyPrefix: 'searchableConversations.conversationsHasBeenDeleted',
  });
  const { showToast } = useToast();
  const { selectedConversations, setSelectedConversations, onDeleted } = useConversationsSelection();
  const listedIds = new Set(conversations.map(({ id }) => id));
  const listedSelection = selectedConversations.filter(({ conversationId }) => listedIds.has(conversationId));

  return useServerAction({
    action: async () => {
      if (listedSelection.length > 0)
        await deleteConversations({ selectedConversations: listedSelection, t });
    },
    onDone: () => {
      if (listedSelection.length === 0) return;
      showToast({ type: 'success', title: tDeleted('success', { count: listedSelection.length }) });
      // Unselect only the deleted conversations: the user may have selected others while the deletion ran.
      setSelectedConversations((selection) =>
        selection.filter((ticked) => !listedSelection.includes(ticked)),
      );
      onDeleted?.(listedSelection.map(({ conversationId }) => conversationId));
    },
  });
}

function useEntrance(isShown: boolean) {
  const { spacing } = useTheme();
  const offset = useDerivedValue(() => withSpring(isShown ? 0 : spacing.sToM, SPRING_CONFIG_PRESETS.slow));
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}
