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

/** Lets what `style` holds change over time, away from the thread that runs the app; tokens change at once. */
export type WithTransitions = <Props extends Styled>(
  Component: ComponentType<Props>,
) => ComponentType<Transitional<Props>>;

/** Lets the component fade in while it rises into place, and fade out rising on when it is removed. */
export type WithRise = <Props extends Styled>(Component: ComponentType<Props>) => ComponentType<Props>;

export interface Loop {
  /** The opacity at evenly spaced moments of the loop, the first and the last included. */
  opacities: readonly number[];
  /** In milliseconds. */
  duration: number;
}

/** A style that goes through the opacities over and over, for components with transitions. */
export type CreateOpacityLoop = (loop: Loop) => TransitionStyle;

/**
 * Makes the view around it pale while it is pressed, away from the thread that runs the app. Drawn from the first touch
 * on: most views of a screen are never touched, and carry no animation.
 */
export type PressFadeComponent = ComponentType<{
  view: RefObject<View | null>;
  isPressed: boolean;
  /** Of the view itself, to which it returns. */
  restingOpacity: number;
}>;
