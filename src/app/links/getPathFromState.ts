import type { LinkingOptions, NavigationState, PartialState } from '@react-navigation/native';
import type { LinkingConfig } from './getLinkingConfig';

type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];

interface ScreenPath {
  path?: string;
  stringify?: Record<string, (value: unknown) => string>;
  screens?: Record<string, string | ScreenPath | undefined>;
}

/**
 * Returns the path for the browser's address bar: that of the topmost screen that a link can open. It contains only the
 * parameters named in this path, and so no callbacks, drafts or personal data.
 */
export const getPathFromState = ((state, config) => {
  const { screens } = config as LinkingConfig as ScreenPath;
  return `/${findPath(state, screens) ?? ''}`;
}) satisfies LinkingOptions<object>['getPathFromState'];

function findPath(state: State | undefined, screens: ScreenPath['screens'] = {}): string | undefined {
  if (!state) return undefined;
  const { index = state.routes.length - 1, type } = state;
  // Look at the open screens, topmost first: all up to the current one in a stack, but only the current one of the
  // tabs.
  const openRoutes = state.routes.slice(type === 'tab' ? index : 0, index + 1).reverse();

  for (const route of openRoutes) {
    const entry = screens[route.name];
    const screen = typeof entry === 'string' ? { path: entry } : entry;
    const path = findPath(route.state, screen?.screens) ?? (screen?.path && writePath(screen, route));
    if (path) return path;
  }
  return undefined;
}

function writePath({ path = '', stringify = {} }: ScreenPath, { params = {} }: Route): string {
  const writeValue = (name: string) => {
    const value = (params as Record<string, unknown>)[name];
    return encodeURIComponent(stringify[name]?.(value) ?? String(value ?? ' '));
  };
  return path
    .split('/')
    .map((segment) => (segment.startsWith(':') ? writeValue(segment.slice(1)) : segment))
    .join('/');
}
