import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { createContext, use, useLayoutEffect, useState, type ReactNode } from 'react';
import type { RootRoutes } from './routes';

const TransitionEndContext = createContext(false);

/**
 * Hears when the screen around it has come to rest. It stands above what the screen loads on demand, which would
 * otherwise miss the event.
 */
export function TransitionEndListener({ children }: { children: ReactNode }) {
  const navigation = useNavigation<NativeStackNavigationProp<RootRoutes>>();
  const [hasEnded, setHasEnded] = useState(false);
  useLayoutEffect(() => navigation.addListener('transitionEnd', () => setHasEnded(true)), [navigation]);

  return <TransitionEndContext value={hasEnded}>{children}</TransitionEndContext>;
}

/** False until the screen around the caller has appeared for the first time. */
export function useHasTransitionEnded(): boolean {
  return use(TransitionEndContext);
}
