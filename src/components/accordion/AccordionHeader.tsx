import ChevronIcon from '@assets/icons/drop-down.svg';
import { type ReactNode, use } from 'react';
import { useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { Box, type BoxProps } from '../primitives/Box';
import { isPlainText } from '../primitives/isPlainText';
import { SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import { applyFigmaScale } from '../theme/applyFigmaScale';
import type { ColorRole } from '../theme/colors';
import { AccordionContext } from './AccordionContext';

export interface AccordionHeaderProps extends Omit<BoxProps, 'children'> {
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
