import { useEffect, useState } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';

/**
 * Returns the `pointerEvents` of a layer with transparent elements for screen readers, or null while the layer need not
 * render.
 */
export function useTransparentLayer(): ViewProps['pointerEvents'] | null {
  const [isScreenReaderOn, setIsScreenReaderOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsScreenReaderOn);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsScreenReaderOn);
    return () => subscription.remove();
  }, []);
  // Android's screen reader finds only elements that take touches.
  return isScreenReaderOn ? 'box-none' : null;
}
