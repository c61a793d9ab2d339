import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect, useState } from 'react';

/** The time after which a screen has certainly moved in, in milliseconds. */
const LONGEST_TRANSITION = 600;

/**
 * Returns false until the surrounding screen has moved in. Android sends no event for that if the app is paused at that
 * moment, for example by the system's question for a permission, so a timer stands beside the event.
 */
export function useIsTransitionOver(isOverAtStart = false): boolean {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const [isOver, setIsOver] = useState(isOverAtStart);

  useLayoutEffect(() => {
    if (isOver) return undefined;
    const end = () => setIsOver(true);
    const timer = setTimeout(end, LONGEST_TRANSITION);
    const stopListening = navigation.addListener('transitionEnd', end);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [isOver, navigation]);

  return isOver;
}
