import { type ComponentType, useEffect, useLayoutEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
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
import { getOpacityKeyframes, PRESS_DURATION, PRESSED_OPACITY, RELEASE_DURATION } from './opacity';
import { PULSE } from './pulse';
import type {
  CreateOpacityLoop,
  PressFadeComponent,
  PulseComponent,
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

export const PressFade: PressFadeComponent = ({ view, isPressed, restingOpacity }) => {
  const target = useAnimatedRef();
  const opacity = useSharedValue(restingOpacity);

  useLayoutEffect(() => {
    target(view.current);
  }, [target, view]);
  // `setNativeProps` overrides the view's style for a while, so a change of `restingOpacity` must be animated here too.
  useEffect(() => {
    opacity.set(
      isPressed
        ? withTiming(restingOpacity * PRESSED_OPACITY, { duration: PRESS_DURATION })
        : withTiming(restingOpacity, { duration: RELEASE_DURATION }),
    );
  }, [isPressed, restingOpacity, opacity]);
  useAnimatedReaction(
    () => opacity.get(),
    (current, previous) => {
      if (previous !== null) setNativeProps(target, { opacity: current });
    },
  );

  return null;
};

/** Uses React Native's own animations: those of Reanimated commit the whole tree of views in every frame. */
export const Pulse: PulseComponent = ({ style }) => {
  const progress = useAnimatedValue(0);
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: PULSE.duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress]);

  const between = (ends: readonly [number, number]) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [...ends] });
  return (
    <Animated.View
      style={[style, { opacity: between(PULSE.opacities), transform: [{ scale: between(PULSE.scales) }] }]}
    />
  );
};
