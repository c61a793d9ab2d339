import type { ComponentType } from 'react';
import { createAnimatedComponent, FadeInDown, FadeOutUp } from 'react-native-reanimated';
import { getOpacityKeyframes } from './keyframes';
import type { CreateOpacityLoop, Transitional, TransitionStyle, WithRise, WithTransitions } from './types';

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
