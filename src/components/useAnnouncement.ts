import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Makes a phone's screen reader read out a message. Browsers do so themselves because of the message's role. */
export function useAnnouncement(message: string | undefined): void {
  useEffect(() => {
    // Queue the message: iOS would read out only the last of several. Browsers lack this function.
    if (message) AccessibilityInfo.announceForAccessibilityWithOptions?.(message, { queue: true });
  }, [message]);
}
