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
 * What a browser shows in its address bar: the topmost open screen that a link can open again. Only what its path names
 * is written there, so that callbacks, drafts and people's data stay out.
 */
export const getPathFromState = ((state, config) => {
  const { screens } = config as LinkingConfig as ScreenPath;
  return `/${findPath(state, screens) ?? ''}`;
}) satisfies LinkingOptions<object>['getPathFromState'];

function findPath(state: State | undefined, screens: ScreenPath['screens'] = {}): string | undefined {
  if (!state) return undefined;
  const { index = state.routes.length - 1, type } = state;
  // Screens of a stack lie over each other; of tabs only the chosen one is open.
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
