import { Children, memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { isPlainText } from '../primitives/isPlainText';
import type { SvgComponent } from '../primitives/SvgIcon';
import { isTextLarge } from '../theme/isTextLarge';
import type { SpacingName } from '../theme/theme';
import { useTheme } from '../theme/useTheme';
import {
  type ButtonColor,
  type ButtonVariant,
  getButtonColorStyle,
  getButtonContentColors,
} from './buttonColors';
import { type ButtonChildren, ButtonContent } from './ButtonContent';
import { PressableHighlight, type PressableHighlightProps } from './PressableHighlight';

export type ButtonSize = 'small' | 'medium';

const BUTTON_HORIZONTAL_PADDING: Record<ButtonSize, SpacingName> = { small: 'l', medium: 'l' };
const BUTTON_VERTICAL_PADDING: Record<ButtonSize, SpacingName> = { small: 's', medium: 'sToStoM' };

const MIN_HEIGHT = 42;

/** How far the touch target extends above and below the button, so that it is 44 points high. */
const TOUCH_MARGIN = { withPadding: 6, withoutPadding: 13 };

export interface ButtonProps extends Omit<PressableHighlightProps, 'children'> {
  variant?: ButtonVariant;
  color?: ButtonColor;
  size?: ButtonSize;
  /** Shows a spinner in place of the content. The button still takes presses unless `busy` is set too. */
  loading?: boolean;
  startIcon?: SvgComponent;
  startIconWidth?: number;
  startIconHeight?: number;
  endIcon?: SvgComponent;
  withPadding?: boolean;
  styles?: { root?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
  children?: ButtonChildren;
}

function ThemedButton({
  variant = 'text',
  color = 'primary',
  size = 'medium',
  disabled = false,
  loading = false,
  startIcon,
  startIconWidth,
  startIconHeight,
  endIcon,
  withPadding = true,
  styles,
  children,
  ...props
}: ButtonProps) {
  const theme = useTheme();
  const horizontalPadding = isTextLarge() ? 's' : BUTTON_HORIZONTAL_PADDING[size];
  const touchMargin = TOUCH_MARGIN[withPadding ? 'withPadding' : 'withoutPadding'];

  return (
    <PressableHighlight
      // While a spinner replaces the text, Android reads out "busy". Without a name, the button would keep this word
      // afterwards.
      aria-label={getPlainText(children)}
      aria-busy={loading || props.busy}
      disabled={disabled}
      hitSlop={{ top: touchMargin, bottom: touchMargin }}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      // Make a text button only as wide as its text, so that presses beside the text do nothing.
      alignSelf={variant === 'text' ? 'center' : undefined}
      borderRadius="l"
      paddingHorizontal={withPadding ? horizontalPadding : undefined}
      paddingVertical={withPadding ? BUTTON_VERTICAL_PADDING[size] : undefined}
      minHeight={variant === 'text' ? undefined : MIN_HEIGHT}
      pointerEvents={disabled ? 'none' : undefined}
      style={[getButtonColorStyle({ color, variant, disabled, theme }), styles?.root]}
      {...props}
    >
      <ButtonContent
        {...getButtonContentColors({ color, variant, disabled })}
        loading={loading}
        startIcon={startIcon}
        startIconWidth={startIconWidth}
        startIconHeight={startIconHeight}
        endIcon={endIcon}
        textStyle={styles?.text}
      >
        {children}
      </ButtonContent>
    </PressableHighlight>
  );
}

const getPlainText = (children: ButtonChildren) =>
  typeof children !== 'function' && isPlainText(children) ? Children.toArray(children).join('') : undefined;

/** Memoised: forms render again at every key typed. */
export const Button = memo(ThemedButton);
