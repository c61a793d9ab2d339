import { createContext, type ReactNode, use, useState } from 'react';

interface TouchedMessage {
  /** The row that was pressed last: it shows when it was sent. A message and a proposal may have the same id. */
  touchedKey?: string;
  setTouchedKey: (key: string) => void;
}

const TouchedMessageContext = createContext<TouchedMessage | null>(null);

export function TouchedMessageProvider({ children }: { children: ReactNode }) {
  const [touchedKey, setTouchedKey] = useState<string>();
  return <TouchedMessageContext value={{ touchedKey, setTouchedKey }}>{children}</TouchedMessageContext>;
}

export function useTouchedMessage(): TouchedMessage {
  const touchedMessage = use(TouchedMessageContext);
  if (!touchedMessage) throw new Error('Missing TouchedMessageProvider in the tree');
  return touchedMessage;
}
