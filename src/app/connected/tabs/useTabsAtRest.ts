import { operatingSystem } from '@/platform/system';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import type { ConnectedStackRoutes } from '../../routes';

/** A swipe back takes no longer than this, in milliseconds. */
const LONGEST_RETURN = 3000;

/**
 * Returns a listener for `tabPress` that ignores the press while the tabs return from below another screen. On iOS 26, a
 * tab that opens at that moment takes no touches until the app restarts (fixed in react-native-screens 4.27).
 */
export function useTabsAtRest() {
  const navigation = useNavigation<NativeStackNavigationProp<ConnectedStackRoutes>>();
  const returnedAt = useRef(-Infinity);
  useEffect(() => {
    const stops = [
      navigation.addListener('transitionStart', () => (returnedAt.current = performance.now())),
      navigation.addListener('transitionEnd', () => (returnedAt.current = -Infinity)),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);

  return (event: { preventDefault: () => void }) => {
    const isReturning = performance.now() - returnedAt.current < LONGEST_RETURN;
    if (operatingSystem === 'ios' && isReturning) event.preventDefault();
  };
}
