import LinkArrowIcon from '@assets/icons/link-arrow.svg';
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import { TEXT_COLORS, type TextColor } from '../primitives/textStyles';
import type { TextVariantName } from '../theme/theme';

const ARROW_HEIGHT = 10;
const ARROW_WIDTH = 32 / 3;

interface LinkProps extends Omit<BoxProps, 'children'> {
  variant?: TextVariantName;
  color?: TextColor;
  displayArrow?: boolean;
  children?: ReactNode;
}

/** A text that only looks like a link: wrap it in a pressable. */
export function Link({ variant, color = 'default', displayArrow = true, children, ...props }: LinkProps) {
  return (
    <Box alignSelf="center" overflow="hidden" {...props}>
      <Box flexDirection="row" alignItems="center">
        <Text variant={variant} color={color} textAlign="center">
          {children}
        </Text>
        {displayArrow && (
          <SvgIcon
            icon={LinkArrowIcon}
            width={ARROW_WIDTH}
            height={ARROW_HEIGHT}
            color={TEXT_COLORS[color]}
            marginLeft="s"
            style={{ transform: [{ rotate: '-90deg' }] }}
          />
        )}
      </Box>
      <Box
        pointerEvents="none"
        position="absolute"
        left={0}
        right={0}
        bottom={0}
        height={1}
        backgroundColor={TEXT_COLORS[color]}
        opacity={0.8}
      />
    </Box>
  );
}
