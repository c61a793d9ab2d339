import { operatingSystem } from '@/platform/system';
import { useEffect, useState } from 'react';
import { useIsFirstNavigationIndex } from './useIsFirstNavigationIndex';
import { useStepNavigation } from './useStepNavigation';

/** On Android a form that is drawn while its screen slides in makes the movement stumble: it waits for the end. */
export function useIsContentDrawn(): boolean {
  const { navigation, route } = useStepNavigation();
  // The first screen of a stack comes without a transition.
  const isFirst = useIsFirstNavigationIndex();
  const [isDrawn, setIsDrawn] = useState(
    operatingSystem === 'ios' || isFirst || Boolean(route.params.shouldContentBeRenderedByDefault),
  );

  useEffect(() => {
    if (isDrawn) return undefined;
    return navigation.addListener('transitionEnd', () => setIsDrawn(true));
  }, [isDrawn, navigation]);

  return isDrawn;
}
