import type { PressableProps } from 'react-native';

type Children = PressableProps['children'];

/** Lets a pressable be touched also in the margin around it, where the system does not see to that itself. */
export type WithTouchArea = (children: Children, hitSlop: PressableProps['hitSlop']) => Children;

export const withTouchArea: WithTouchArea = (children) => children;
