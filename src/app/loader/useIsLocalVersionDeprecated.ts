import { apiClient } from '@/api/apiClient';
import { log } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { storage } from '@/core/storage';
import { configuration } from '@/platform/configuration';
import { operatingSystem } from '@/platform/system';
import { useQuery } from '@tanstack/react-query';
import type { CheckOptions } from './checkOptions';
import { compareVersions } from './compareVersions';

/** What the server last said is the lowest version that it serves. */
const LOWEST_VERSION_KEY = 'lowest-version';

/** For a start on which the server takes too long: what it last said, which may have come too late as well. */
export function wasLocalVersionDeprecated(): boolean {
  const lowestVersion = storage.getString(LOWEST_VERSION_KEY);
  return Boolean(lowestVersion) && isLocalVersionBelow(lowestVersion!);
}

function isLocalVersionBelow(lowestVersion: string): boolean {
  const { version } = configuration;
  return !version || compareVersions(version, lowestVersion) === -1;
}

/** True when the server no longer serves this version, which the store then has to replace. */
export async function queryIsLocalVersionDeprecated(): Promise<boolean> {
  log('queryIsLocalVersionDeprecated', 'Checking if local mobile version is deprecated...');
  if (ENVIRONMENT_VARIABLES.isDev) {
    log('queryIsLocalVersionDeprecated', "We are in development mode, we don't check for updates.");
    return false;
  }

  const response = await apiClient.endpoints.mobileVersions.getMobileVersions();
  if (!response.ok || !response.data) {
    log('queryIsLocalVersionDeprecated', 'Failed to get remote mobile version.');
    return false;
  }
  const remoteVersion = response.data[operatingSystem];
  storage.set(LOWEST_VERSION_KEY, remoteVersion ?? '');
  if (!remoteVersion) {
    log('queryIsLocalVersionDeprecated', 'Remote mobile version is falsy 🤔');
    return false;
  }

  const isDeprecated = isLocalVersionBelow(remoteVersion);
  log('queryIsLocalVersionDeprecated', `Local: ${configuration.version}, remote: ${remoteVersion}.`, {
    isDeprecated,
  });
  return isDeprecated;
}

export const IS_LOCAL_UPDATE_DEPRECATED_QUERY_KEY = 'IS_LOCAL_UPDATE_DEPRECATED';

export function useIsLocalVersionDeprecated({ options }: { options: CheckOptions }) {
  return useQuery({
    queryKey: [IS_LOCAL_UPDATE_DEPRECATED_QUERY_KEY],
    queryFn: queryIsLocalVersionDeprecated,
    ...options,
  });
}
