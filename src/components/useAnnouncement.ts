import { operatingSystem } from '@/platform/system';
import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Makes a phone's screen reader read out a message. Browsers do so themselves because of the message's role. `Text` calls
 * this hook for texts with the role "status" or "alert".
 */
export function useAnnouncement(message: string | undefined): void {
  useEffect(() => {
    // Queue the message: iOS would read out only the last of several. Browsers lack this function.
    if (message) AccessibilityInfo.announceForAccessibilityWithOptions?.(message, { queue: true });
  }, [message]);
}

/** Makes iPhones read out a text with `aria-live`. Android and browsers do so by themselves. */
export const useLiveText = (text: string | undefined) =>
  useAnnouncement(operatingSystem === 'ios' ? text : undefined);
