import type { ComponentType, RefObject } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

/** A style whose named property takes the given time to change. */
export type TransitionStyle = ViewStyle & {
  transitionProperty?: 'opacity' | 'transform' | 'all';
  /** "300ms" */
  transitionDuration?: string;
};

export type Transitional<Props> = Omit<Props, 'style'> & { style?: StyleProp<TransitionStyle> };

interface Styled {
  style?: StyleProp<ViewStyle>;
}

/** Animates changes of `style` natively, without the JS thread. Changes of style tokens are not animated. */
export type WithTransitions = <Props extends Styled>(
  Component: ComponentType<Props>,
) => ComponentType<Transitional<Props>>;

/** Makes a component fade in while moving up, and fade out while moving up when it unmounts. */
export type WithRise = <Props extends Styled>(Component: ComponentType<Props>) => ComponentType<Props>;

export interface Loop {
  /** The keyframes' values, at equal distances in time from the start to the end of the loop. */
  opacities: readonly number[];
  /** In milliseconds. */
  duration: number;
}

/** A style with an endless opacity animation, for components made by `withTransitions`. */
export type CreateOpacityLoop = (loop: Loop) => TransitionStyle;

/**
 * Fades `view` while it is pressed, without the JS thread. Render this from the first touch on: most pressable views
 * are never touched and need no animation.
 */
export type PressFadeComponent = ComponentType<{
  view: RefObject<View | null>;
  isPressed: boolean;
  /** The opacity of the view when it is not pressed. */
  restingOpacity: number;
}>;

/** A view that grows and fades in an endless loop, without the JS thread and without new renders. */
export type PulseComponent = ComponentType<{ style: StyleProp<ViewStyle> }>;
