import { createRequiredContext } from '@/core/createRequiredContext';
import type { ListedConversation } from '@/queries/paged/useInfiniteConversations';
import { type Dispatch, type ReactNode, type SetStateAction, useState } from 'react';

export interface SelectedConversation {
  conversationId: number;
  rideId: number;
}

interface SelectionSettings {
  /** Whether conversations can be deleted. False in the trash, whose conversations are deleted already. */
  canDelete: boolean;
  /** Called with the conversations that the server has deleted. */
  onDeleted?: (conversationIds: number[]) => void;
}

interface ConversationsSelection extends SelectionSettings {
  isSelecting: boolean;
  setIsSelecting: (isSelecting: boolean) => void;
  /**
   * The selected conversations, in the order of their selection. They stay selected when the selection mode ends and
   * when the search or the filter changes.
   */
  selectedConversations: readonly SelectedConversation[];
  setSelectedConversations: Dispatch<SetStateAction<readonly SelectedConversation[]>>;
}

export const [SelectionContext, useConversationsSelection] =
  createRequiredContext<ConversationsSelection>('SelectionContext');

export function SelectionProvider({
  canDelete,
  onDeleted,
  children,
}: SelectionSettings & { children: ReactNode }) {
  const [isSelecting, setIsSelecting] = useState(false);
  const [selectedConversations, setSelectedConversations] = useState<readonly SelectedConversation[]>([]);
  return (
    <SelectionContext
      value={{
        canDelete,
        onDeleted,
        isSelecting: isSelecting && canDelete,
        setIsSelecting,
        selectedConversations,
        setSelectedConversations,
      }}
    >
      {children}
    </SelectionContext>
  );
}

/** Whether the conversation of a row is selected, and how to change that. */
export function useRowSelection({ id, ride }: ListedConversation) {
  const { canDelete, isSelecting, setIsSelecting, selectedConversations, setSelectedConversations } =
    useConversationsSelection();
  const isTicked = selectedConversations.some(({ conversationId }) => conversationId === id);

  const tick = () => {
    if (!isTicked)
      setSelectedConversations([...selectedConversations, { conversationId: id, rideId: ride.id }]);
  };
  return {
    isSelecting,
    isSelected: isSelecting && isTicked,
    toggle: () => {
      if (isTicked)
        setSelectedConversations(selectedConversations.filter(({ conversationId }) => conversationId !== id));
      else tick();
    },
    begin: () => {
      if (!canDelete) return;
      setIsSelecting(true);
      tick();
    },
  };
}
