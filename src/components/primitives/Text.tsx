import { keepPunctuation, keepTitle } from '@/i18n/keepPunctuation';
import { type ComponentProps, createContext, memo, use } from 'react';
import { Text as PlatformText, type TextStyle } from 'react-native';
import type { ColorRole } from '../theme/colors';
import type { TextVariantName } from '../theme/theme';
import { useTheme } from '../theme/useTheme';
import { isPlainText } from './isPlainText';
import {
  EVEN_LINES,
  EVEN_LINES_STYLE,
  TEXT_COLORS,
  TEXT_FONT_FAMILIES,
  type TextColor,
  type TextFontFamily,
} from './textStyles';
import {
  COLOR,
  LAYOUT,
  OPACITY,
  resolveTokens,
  SPACING,
  TEXT_SHADOW,
  type TokenProps,
  TYPOGRAPHY,
  VISIBLE,
} from './tokens';

const TEXT = {
  ...SPACING,
  ...LAYOUT,
  ...COLOR,
  ...OPACITY,
  ...VISIBLE,
  ...TYPOGRAPHY,
  ...TEXT_SHADOW,
} as const;

export type TextProps = ComponentProps<typeof PlatformText> &
  Omit<TokenProps<typeof TEXT>, 'fontFamily' | 'color'> & {
    variant?: TextVariantName;
    fontFamily?: TextFontFamily;
    color?: TextColor;
    /** Any colour of the theme; stronger than `color`. */
    customColor?: ColorRole;
    /**
     * Fills its lines alike, so that no word stands alone on the last one. Titles and centred texts do, save those that
     * may be cut: they would be cut early.
     */
    hasEvenLines?: boolean;
  };

const IsInsideTextContext = createContext(false);

/** No text leaves a word alone on its last line, where the system can help it. */
const FULL_LAST_LINE_STYLE = { textWrapStyle: 'pretty' } as TextStyle;

function ThemedText({
  variant,
  fontFamily,
  color,
  customColor,
  hasEvenLines,
  style,
  children,
  ...props
}: TextProps) {
  const theme = useTheme();
  const isInsideText = use(IsInsideTextContext);

  const { tokenStyle, otherProps } = resolveTokens(
    {
      // A text inside a text keeps the look of what surrounds it, save what it sets itself.
      ...(isInsideText ? undefined : theme.textVariants.defaults),
      ...(variant && theme.textVariants[variant]),
      ...(fontFamily && { fontFamily: TEXT_FONT_FAMILIES[fontFamily] }),
      ...(color && { color: TEXT_COLORS[color] }),
      ...(customColor && { color: customColor }),
      ...props,
    },
    TEXT,
    theme,
  );

  const isTitle = props.role === 'heading' || variant?.startsWith('heading');
  const keepWords = isTitle ? keepTitle : keepPunctuation;
  const words = typeof children === 'string' ? keepWords(children) : children;
  const liveRegion = props['aria-live'];
  const isEven = hasEvenLines ?? (!props.numberOfLines && (isTitle || props.textAlign === 'center'));
  return (
    <PlatformText
      // Android's texts know it by this name only.
      accessibilityLiveRegion={liveRegion === 'off' ? 'none' : liveRegion}
      lineBreakStrategyIOS="push-out"
      {...(isEven && EVEN_LINES)}
      {...otherProps}
      style={[isEven ? EVEN_LINES_STYLE : FULL_LAST_LINE_STYLE, tokenStyle, style]}
    >
      {isPlainText(words) ? words : <IsInsideTextContext value>{words}</IsInsideTextContext>}
    </PlatformText>
  );
}

/** Texts are the most numerous components by far and seldom change when what surrounds them does. */
export const Text = memo(ThemedText);
