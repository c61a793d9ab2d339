import { memo, type ReactNode } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { isPlainText } from '../primitives/isPlainText';
import { type SvgComponent, SvgIcon, type SvgIconProps } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import type { TextFontFamily } from '../primitives/textStyles';
import type { ColorRole } from '../theme/colors';
import { type ChipColor, getChipBaseColor, getChipContentColor } from './chipColors';

const ICON_SIZE = 16;
const SMALL_ICON_SIZE = 14;

export const CHIP_MIN_HEIGHT = 30;

export interface ChipProps extends Omit<BoxProps, 'children'> {
  color?: ChipColor;
  size?: 'small';
  fontFamily?: TextFontFamily;
  startIcon?: SvgComponent;
  iconProps?: Partial<SvgIconProps>;
  /** Text, elements, or a function that receives the colour of the chip's content. */
  children?: ReactNode | ((colors: { contentColor: ColorRole }) => ReactNode);
}

function ThemedChip({ color, size, fontFamily, startIcon, iconProps, children, ...props }: ChipProps) {
  const contentColor = getChipContentColor({ color });
  const iconSize = size === 'small' ? SMALL_ICON_SIZE : ICON_SIZE;
  const content = typeof children === 'function' ? children({ contentColor }) : children;

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      backgroundColor={getChipBaseColor({ color })}
      paddingHorizontal="s"
      paddingVertical="xs"
      borderRadius="s"
      minHeight={CHIP_MIN_HEIGHT}
      {...props}
    >
      {startIcon && (
        <SvgIcon
          icon={startIcon}
          width={iconSize}
          height={iconSize}
          color={contentColor}
          marginVertical={content ? 'xs' : undefined}
          marginRight={content ? 's' : undefined}
          {...iconProps}
        />
      )}
      {isPlainText(content) ? (
        <Text
          variant={size === 'small' ? 'bodySmall' : undefined}
          customColor={contentColor}
          fontFamily={fontFamily}
        >
          {content}
        </Text>
      ) : (
        content
      )}
    </Box>
  );
}

/** Memoised: long lists render many chips. */
export const Chip = memo(ThemedChip);
