import type { TextStyle } from 'react-native';
import type { Theme } from '../theme/theme';

type TokenTable = 'colors' | 'spacing' | 'borderRadii' | 'zIndices';

/** Style properties, each with the table of the theme that has its tokens, or "plain" if it takes raw values. */
type PropertyGroup = Readonly<Record<string, TokenTable | 'plain'>>;

export type TokenProps<Group extends PropertyGroup> = {
  [Name in keyof Group]?: Group[Name] extends TokenTable
    ? keyof Theme[Group[Name]]
    : Name extends 'visible'
      ? boolean
      : Name extends keyof TextStyle
        ? TextStyle[Name]
        : never;
};

export const SPACING = {
  margin: 'spacing',
  marginTop: 'spacing',
  marginRight: 'spacing',
  marginBottom: 'spacing',
  marginLeft: 'spacing',
  marginHorizontal: 'spacing',
  marginVertical: 'spacing',
  padding: 'spacing',
  paddingTop: 'spacing',
  paddingRight: 'spacing',
  paddingBottom: 'spacing',
  paddingLeft: 'spacing',
  paddingHorizontal: 'spacing',
  paddingVertical: 'spacing',
  gap: 'spacing',
  rowGap: 'spacing',
  columnGap: 'spacing',
} as const;

export const LAYOUT = {
  width: 'plain',
  height: 'plain',
  minWidth: 'plain',
  minHeight: 'plain',
  maxWidth: 'plain',
  maxHeight: 'plain',
  flex: 'plain',
  flexBasis: 'plain',
  flexDirection: 'plain',
  flexGrow: 'plain',
  flexShrink: 'plain',
  flexWrap: 'plain',
  alignContent: 'plain',
  alignItems: 'plain',
  alignSelf: 'plain',
  justifyContent: 'plain',
  aspectRatio: 'plain',
  overflow: 'plain',
} as const;

export const POSITION = {
  position: 'plain',
  top: 'plain',
  right: 'plain',
  bottom: 'plain',
  left: 'plain',
  zIndex: 'zIndices',
} as const;

export const BORDER = {
  borderStyle: 'plain',
  borderWidth: 'plain',
  borderTopWidth: 'plain',
  borderRightWidth: 'plain',
  borderBottomWidth: 'plain',
  borderLeftWidth: 'plain',
  borderColor: 'colors',
  borderTopColor: 'colors',
  borderRightColor: 'colors',
  borderBottomColor: 'colors',
  borderLeftColor: 'colors',
  borderRadius: 'borderRadii',
  borderTopLeftRadius: 'borderRadii',
  borderTopRightRadius: 'borderRadii',
  borderBottomLeftRadius: 'borderRadii',
  borderBottomRightRadius: 'borderRadii',
} as const;

export const BACKGROUND_COLOR = { backgroundColor: 'colors' } as const;

export const COLOR = { color: 'colors' } as const;

export const OPACITY = { opacity: 'plain' } as const;

export const VISIBLE = { visible: 'plain' } as const;

export const SHADOW = {
  shadowColor: 'colors',
  shadowOpacity: 'plain',
  shadowOffset: 'plain',
  shadowRadius: 'plain',
  elevation: 'plain',
} as const;

export const TYPOGRAPHY = {
  fontFamily: 'plain',
  fontSize: 'plain',
  fontStyle: 'plain',
  fontWeight: 'plain',
  lineHeight: 'plain',
  letterSpacing: 'plain',
  textAlign: 'plain',
  textDecorationLine: 'plain',
  textTransform: 'plain',
} as const;

export const TEXT_SHADOW = {
  textShadowColor: 'colors',
  textShadowOffset: 'plain',
  textShadowRadius: 'plain',
} as const;

export const BOX = {
  ...SPACING,
  ...LAYOUT,
  ...POSITION,
  ...BORDER,
  ...BACKGROUND_COLOR,
  ...OPACITY,
  ...VISIBLE,
  ...SHADOW,
} as const;

/** Converts the style properties among `props` to one style, and returns the other properties separately. */
export function resolveTokens<Props extends object, Group extends PropertyGroup>(
  props: Props,
  group: Group,
  theme: Theme,
) {
  const tokenStyle: Record<string, unknown> = {};
  const otherProps: Record<string, unknown> = {};

  for (const [name, value] of Object.entries(props)) {
    const table = group[name];
    if (table === undefined) otherProps[name] = value;
    else if (value === undefined) continue;
    else if (name === 'visible') Object.assign(tokenStyle, value ? undefined : { display: 'none' });
    else
      tokenStyle[name] =
        table === 'plain' ? value : (theme[table] as Record<string, unknown>)[value as string];
  }

  return { tokenStyle: tokenStyle as TextStyle, otherProps: otherProps as Omit<Props, keyof Group> };
}
