import { keepPunctuation, keepTitle } from '@/i18n/keepPunctuation';
import { type ComponentProps, createContext, memo, use } from 'react';
import { Text as PlatformText, type TextStyle } from 'react-native';
import type { ColorRole } from '../theme/colors';
import type { TextVariantName } from '../theme/theme';
import { useTheme } from '../theme/useTheme';
import { useAnnouncement } from '../useAnnouncement';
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
    /** Any colour of the theme; overrides `color`. */
    customColor?: ColorRole;
    /**
     * Makes all lines equally long, so that no word is alone on the last one. This is the default for titles and
     * centred texts, but not with `numberOfLines`, because shorter lines are cut off earlier.
     */
    hasEvenLines?: boolean;
  };

const IsInsideTextContext = createContext(false);

/** The largest texts grow with the system's text size up to this factor. Beyond it, words would break on small screens. */
const MAX_HEADING_ENLARGEMENT = 1.6;

/** Avoids a last line with a single word, on systems that support this. */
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
      // A nested text inherits the style of the surrounding text, so it gets no defaults.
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
  const isNews = (props.role === 'status' || props.role === 'alert') && typeof children === 'string';
  const text = (
    <PlatformText
      // On Android, `Text` supports live regions only under this name.
      accessibilityLiveRegion={liveRegion === 'off' ? 'none' : liveRegion}
      lineBreakStrategyIOS="push-out"
      maxFontSizeMultiplier={variant === 'heading1' ? MAX_HEADING_ENLARGEMENT : undefined}
      {...(isEven && EVEN_LINES)}
      {...otherProps}
      style={[isEven ? EVEN_LINES_STYLE : FULL_LAST_LINE_STYLE, tokenStyle, style]}
    >
      {isPlainText(words) ? words : <IsInsideTextContext value>{words}</IsInsideTextContext>}
    </PlatformText>
  );
  return isNews ? (
    <>
      {text}
      <Announcement>{children}</Announcement>
    </>
  ) : (
    text
  );
}

function Announcement({ children }: { children: string }) {
  useAnnouncement(children);
  return null;
}

/** Memoised: texts are the most numerous components by far, and seldom change when their parents render. */
export const Text = memo(ThemedText);
