import { useIsTransitionOver } from '@/components/navigation/useIsTransitionOver';
import { createContext, use, type ReactNode } from 'react';

const TransitionEndContext = createContext(false);

/**
 * Notes when the screen's opening animation has ended. Render this component above any code that is loaded on demand,
 * which could mount after the event.
 */
export function TransitionEndListener({ children }: { children: ReactNode }) {
  return <TransitionEndContext value={useIsTransitionOver()}>{children}</TransitionEndContext>;
}

/** Returns false until the opening animation of the screen has ended. */
export function useHasTransitionEnded(): boolean {
  return use(TransitionEndContext);
}
