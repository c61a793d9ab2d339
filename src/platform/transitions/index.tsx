import { type ComponentType, useEffect, useLayoutEffect } from 'react';
import {
  createAnimatedComponent,
  FadeInDown,
  FadeOutUp,
  setNativeProps,
  useAnimatedReaction,
  useAnimatedRef,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { getOpacityKeyframes } from './keyframes';
import { PRESS_DURATION, PRESSED_OPACITY, RELEASE_DURATION } from './pressFade';
import type {
  CreateOpacityLoop,
  PressFadeComponent,
  Transitional,
  TransitionStyle,
  WithRise,
  WithTransitions,
} from './types';

export const withTransitions: WithTransitions = <Props extends object>(Component: ComponentType<Props>) =>
  createAnimatedComponent(Component) as ComponentType<Transitional<Props>>;

export const withRise: WithRise = <Props extends object>(Component: ComponentType<Props>) => {
  const AnimatedComponent = createAnimatedComponent(Component) as ComponentType<object>;
  return function RisingComponent(props: Props) {
    return <AnimatedComponent entering={FadeInDown.springify().mass(0.75)} exiting={FadeOutUp} {...props} />;
  };
};

export const createOpacityLoop: CreateOpacityLoop = ({ opacities, duration }) =>
  ({
    animationName: getOpacityKeyframes(opacities),
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  }) as TransitionStyle;

export const PressFade: PressFadeComponent = ({ view, isPressed }) => {
  const target = useAnimatedRef();
  const opacity = useSharedValue(1);

  useLayoutEffect(() => {
    target(view.current);
  }, [target, view]);
  useEffect(() => {
    opacity.set(
      isPressed
        ? withTiming(PRESSED_OPACITY, { duration: PRESS_DURATION })
        : withTiming(1, { duration: RELEASE_DURATION }),
    );
  }, [isPressed, opacity]);
  useAnimatedReaction(
    () => opacity.get(),
    (current, previous) => {
      if (previous !== null) setNativeProps(target, { opacity: current });
    },
  );

  return null;
};
