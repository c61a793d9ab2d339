import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, type ViewProps } from 'react-native';

export function useIsScreenReaderOn(): boolean {
  const [isScreenReaderOn, setIsScreenReaderOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsScreenReaderOn);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsScreenReaderOn);
    return () => subscription.remove();
  }, []);
  return isScreenReaderOn;
}

/**
 * Returns the `pointerEvents` of a layer with transparent elements for screen readers, or null while the layer need not
 * render.
 */
export function useTransparentLayer(): ViewProps['pointerEvents'] | null {
  // Android's screen reader finds only elements that take touches.
  return useIsScreenReaderOn() ? 'box-none' : null;
}

/**
 * Makes the area around a sheet a button for VoiceOver, switches and voice control on iPhones. Android has its back
 * button for this.
 */
export const getDismissAreaProps = (name: string, dismiss: () => void): ViewProps =>
  Platform.OS === 'ios'
    ? { accessible: true, role: 'button', 'aria-label': name, onAccessibilityTap: dismiss }
    : {};
