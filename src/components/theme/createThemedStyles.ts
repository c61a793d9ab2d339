import { StyleSheet } from 'react-native';
import type { Theme } from './theme';
import { useTheme } from './useTheme';

/**
 * Returns a hook for styles that depend on the theme. They are created once for all instances of a component, which
 * makes long lists faster.
 */
export function createThemedStyles<Styles extends StyleSheet.NamedStyles<Styles>>(
  create: (theme: Theme) => Styles,
) {
  const stylesByTheme = new WeakMap<Theme, Styles>();

  return function useThemedStyles(): Styles {
    const theme = useTheme();
    const known = stylesByTheme.get(theme);
    if (known) return known;
    const styles = StyleSheet.create(create(theme));
    stylesByTheme.set(theme, styles);
    return styles;
  };
}
