import type { PressableProps } from 'react-native';

type Children = PressableProps['children'];

/** Adds the `hitSlop` of a pressable to its children, for browsers, which ignore the property. */
export type WithTouchArea = (children: Children, hitSlop: PressableProps['hitSlop']) => Children;

export const withTouchArea: WithTouchArea = (children) => children;
