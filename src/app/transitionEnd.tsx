import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { createContext, use, useLayoutEffect, useState, type ReactNode } from 'react';
import type { RootRoutes } from './routes';

const TransitionEndContext = createContext(false);

/**
 * Notes when the screen's opening animation has ended. Render this component above any code that is loaded on demand,
 * which could mount after the event.
 */
export function TransitionEndListener({ children }: { children: ReactNode }) {
  const navigation = useNavigation<NativeStackNavigationProp<RootRoutes>>();
  const [hasEnded, setHasEnded] = useState(false);
  useLayoutEffect(() => navigation.addListener('transitionEnd', () => setHasEnded(true)), [navigation]);

  return <TransitionEndContext value={hasEnded}>{children}</TransitionEndContext>;
}

/** Returns false until the opening animation of the screen has ended. */
export function useHasTransitionEnded(): boolean {
  return use(TransitionEndContext);
}
