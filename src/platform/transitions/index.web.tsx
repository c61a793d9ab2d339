import { type ComponentType, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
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

/* Uses the browser's own animations, to keep the animation library out of the first script. */

export const withTransitions: WithTransitions = <Props extends object>(Component: ComponentType<Props>) =>
  Component as ComponentType<Transitional<Props>>;

export const withRise: WithRise = <Props extends object>(Component: ComponentType<Props>) => {
  const ComponentWithRef = Component as ComponentType<object>;
  return function RisingComponent(props: Props) {
    const ref = useRef<HTMLElement>(null);

    useLayoutEffect(() => {
      const element = ref.current;
      if (!element || window.matchMedia('(prefers-reduced-motion: reduce)').matches) return undefined;
      element.animate([{ opacity: 0, transform: 'translateY(25px)' }, {}], {
        duration: 400,
        easing: 'cubic-bezier(0.2, 1.3, 0.4, 1)',
      });
      return () => leaveCopy(element);
    }, []);

    return <ComponentWithRef {...props} {...{ ref }} />;
  };
};

/** Fades out a copy of an element that unmounts, because React removes the element itself at once. */
function leaveCopy(element: HTMLElement) {
  const copy = element.cloneNode(true) as HTMLElement;
  copy.inert = true;
  copy.removeAttribute('role');
  element.after(copy);
  const leaving = copy.animate([{}, { opacity: 0, transform: 'translateY(-25px)' }], {
    duration: 300,
    easing: 'ease-in-out',
  });
  leaving.onfinish = () => copy.remove();
}

export const createOpacityLoop: CreateOpacityLoop = ({ opacities, duration }) =>
  StyleSheet.create({
    loop: {
      animationKeyframes: getOpacityKeyframes(opacities),
      animationDuration: `${duration}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
    } as TransitionStyle,
  }).loop;

export const PressFade: PressFadeComponent = ({ view, isPressed }) => {
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (!isPressed) return undefined;
    const fade = element.animate(
      { opacity: PRESSED_OPACITY },
      { duration: PRESS_DURATION, fill: 'forwards' },
    );
    return () => {
      const { opacity } = getComputedStyle(element);
      fade.cancel();
      element.animate([{ opacity }, {}], { duration: RELEASE_DURATION, easing: 'ease' });
    };
  }, [isPressed, view]);
  return null;
};

const [start, end] = [0, 1].map((index) => ({
  opacity: PULSE.opacities[index],
  transform: `scale(${PULSE.scales[index]})`,
}));

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: { from: start, to: end },
    animationDuration: `${PULSE.duration}ms`,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

export const Pulse: PulseComponent = ({ style }) => <View style={[style, styles.pulse]} />;
