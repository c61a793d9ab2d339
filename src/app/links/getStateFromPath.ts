import { log, withoutQuery } from '@/core/log';
import { getStateFromPath as getStateFromAppPath } from '@react-navigation/native';
import type { LinkingConfig } from './getLinkingConfig';
import { getAppPath } from './webPaths';

interface PathArguments {
  path: string;
  options: LinkingConfig | undefined;
  isTablet: boolean;
}

/** The screens that a path of the app or of the web site stands for; nothing for any other path. */
export function getStateFromPath({ path, options, isTablet }: PathArguments) {
  const plainPath = withoutQuery(path).replace(/^\/+/, '');
  log('getStateFromPath', `Getting state from path: ${plainPath}...`);
  // The browser's plain address stands for no screen, which the navigation library takes long to find out.
  if (!plainPath) return undefined;
  // A browser writes the path into its address bar: it begins at the root there, and ends with no blank.
  const appPath = getAppPath(plainPath, { isTablet }).replaceAll(' ', '%20');
  return getStateFromAppPath(`/${appPath}`, options);
}
