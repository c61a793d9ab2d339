import { operatingSystem } from '@/platform/system';
import { type ReactElement, type ReactNode, useEffect } from 'react';
import { FadeIn, useSharedValue, withTiming } from 'react-native-reanimated';
import { PressableHighlight } from '../buttons/PressableHighlight';
import type { PressHandler } from '../buttons/usePressOnce';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { Box, type BoxProps } from '../primitives/Box';
import { AccordionContext } from './AccordionContext';

const DURATION = 300;

export interface AccordionProps extends Omit<BoxProps, 'children'> {
  isExpended: boolean;
  /** A press on the header. */
  onPress: PressHandler;
  header: ReactElement;
  children?: ReactNode;
}

/** A section that its header folds and unfolds. */
export function Accordion({ isExpended, onPress, header, children, ...props }: AccordionProps) {
  const animatedValue = useSharedValue(isExpended ? 1 : 0);
  useEffect(() => {
    animatedValue.set(withTiming(isExpended ? 1 : 0, { duration: DURATION }));
  }, [animatedValue, isExpended]);

  return (
    <Box padding="m" borderRadius="s" {...props}>
      <AccordionContext value={{ animatedValue }}>
        <PressableHighlight aria-expanded={isExpended} onPress={onPress}>
          {header}
        </PressableHighlight>
        {isExpended && (
          <AnimatedBox entering={operatingSystem === 'ios' ? FadeIn : undefined}>{children}</AnimatedBox>
        )}
      </AccordionContext>
    </Box>
  );
}
