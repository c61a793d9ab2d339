import type { Message } from '@/api/records/message';
import { createContext, type ReactNode, use, useState } from 'react';

type RecordId = Message['id'];

interface TouchedMessage {
  /** Of the message or proposal that was pressed last: it shows when it was sent. */
  touchedItemId?: RecordId;
  setTouchedItemId: (id: RecordId) => void;
}

const TouchedMessageContext = createContext<TouchedMessage | null>(null);

export function TouchedMessageProvider({ children }: { children: ReactNode }) {
  const [touchedItemId, setTouchedItemId] = useState<RecordId>();
  return (
    <TouchedMessageContext value={{ touchedItemId, setTouchedItemId }}>{children}</TouchedMessageContext>
  );
}

export function useTouchedMessage(): TouchedMessage {
  const touchedMessage = use(TouchedMessageContext);
  if (!touchedMessage) throw new Error('Missing TouchedMessageProvider in the tree');
  return touchedMessage;
}
