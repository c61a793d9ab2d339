import { operatingSystem } from '@/platform/system';
import ChevronIcon from '@assets/icons/drop-down.svg';
import { createContext, type ReactElement, type ReactNode, use, useEffect } from 'react';
import {
  FadeIn,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { PressableHighlight } from './buttons/PressableHighlight';
import type { PressHandler } from './buttons/usePressOnce';
import { AnimatedBox } from './primitives/AnimatedBox';
import { Box, type BoxProps } from './primitives/Box';
import { isPlainText } from './primitives/isPlainText';
import { SvgIcon } from './primitives/SvgIcon';
import { Text } from './primitives/Text';
import { applyFigmaScale } from './theme/applyFigmaScale';
import type { ColorRole } from './theme/colors';
import { useTheme } from './theme/useTheme';

const DURATION = 300;

export interface AccordionProps extends Omit<BoxProps, 'children'> {
  /** Whether the content is shown. */
  isExpended: boolean;
  /** Called when the header is pressed. */
  onPress: PressHandler;
  header: ReactElement;
  children?: ReactNode;
}

/** A section whose content a press on the header shows and hides. */
export function Accordion({ isExpended, onPress, header, children, ...props }: AccordionProps) {
  const { spacing } = useTheme();
  const animatedValue = useSharedValue(isExpended ? 1 : 0);
  useEffect(() => {
    animatedValue.set(withTiming(isExpended ? 1 : 0, { duration: DURATION }));
  }, [animatedValue, isExpended]);

  return (
    <Box padding="m" borderRadius="s" {...props}>
      <AccordionContext value={{ animatedValue }}>
        {/* Extend the touch area over the padding around the header. */}
        <PressableHighlight aria-expanded={isExpended} hitSlop={spacing.m} onPress={onPress}>
          {header}
        </PressableHighlight>
        {isExpended && (
          <AnimatedBox entering={operatingSystem === 'ios' ? FadeIn : undefined}>{children}</AnimatedBox>
        )}
      </AccordionContext>
    </Box>
  );
}

interface AccordionHeaderProps extends Omit<BoxProps, 'children'> {
  iconColor?: ColorRole;
  children?: ReactNode;
}

export function AccordionHeader({ iconColor, children, ...props }: AccordionHeaderProps) {
  const { animatedValue } = use(AccordionContext);
  const chevronStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${-180 * (animatedValue?.get() ?? 0)}deg` }],
  }));

  return (
    <Box flexDirection="row" alignItems="center" {...props}>
      <Box flex={1} marginRight="m">
        {isPlainText(children) ? (
          <Text color="highlighted" fontFamily="bold">
            {children}
          </Text>
        ) : (
          children
        )}
      </Box>
      <AnimatedBox style={chevronStyle}>
        <SvgIcon
          icon={ChevronIcon}
          width={applyFigmaScale(12)}
          height={applyFigmaScale(7)}
          color={iconColor}
        />
      </AnimatedBox>
    </Box>
  );
}

/** How far the surrounding accordion is open, from 0 to 1. */
const AccordionContext = createContext<{ animatedValue?: SharedValue<number> }>({});
