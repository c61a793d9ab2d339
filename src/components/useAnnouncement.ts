import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Reads a message out to those who use a phone's screen reader. Browsers do so by themselves, from its role. */
export function useAnnouncement(message: string | undefined): void {
  useEffect(() => {
    if (message) AccessibilityInfo.announceForAccessibility(message);
  }, [message]);
}
