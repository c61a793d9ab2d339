import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Box } from '../primitives/Box';
import { isPlainText } from '../primitives/isPlainText';
import { type SvgComponent, SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import type { ColorRole } from '../theme/colors';
import { getLineHeight } from '../theme/fonts';
import { Loading } from './Loading';

/** Text, elements, or a function that receives the colour of the button's content. */
export type ButtonChildren = ReactNode | ((colors: { contentColor: ColorRole }) => ReactNode);

const ICON_SIZE = 16;
const SPINNER_HEIGHT = getLineHeight(16);

/** The text grows with the system's text size up to this factor. Beyond it, words would break in buttons side by side. */
const MAX_ENLARGEMENT = 1.6;

interface ButtonContentProps {
  contentColor: ColorRole;
  iconColor: ColorRole;
  loading: boolean;
  startIcon?: SvgComponent;
  startIconWidth?: number;
  startIconHeight?: number;
  endIcon?: SvgComponent;
  textStyle?: StyleProp<TextStyle>;
  children?: ButtonChildren;
}

export function ButtonContent({
  contentColor,
  iconColor,
  loading,
  startIcon,
  startIconWidth = ICON_SIZE,
  startIconHeight = ICON_SIZE,
  endIcon,
  textStyle,
  children,
}: ButtonContentProps) {
  if (loading) {
    return (
      <Box height={SPINNER_HEIGHT} justifyContent="center">
        <Loading color={contentColor} />
      </Box>
    );
  }

  const content = typeof children === 'function' ? children({ contentColor }) : children;

  return (
    <>
      {startIcon && (
        <SvgIcon
          icon={startIcon}
          width={startIconWidth}
          height={startIconHeight}
          color={iconColor}
          marginRight="sToM"
        />
      )}
      {isPlainText(content) ? (
        <Text
          textAlign="center"
          customColor={contentColor}
          maxFontSizeMultiplier={MAX_ENLARGEMENT}
          style={textStyle}
        >
          {content}
        </Text>
      ) : (
        content
      )}
      {endIcon && (
        <SvgIcon icon={endIcon} width={ICON_SIZE} height={ICON_SIZE} color={iconColor} marginLeft="sToM" />
      )}
    </>
  );
}
