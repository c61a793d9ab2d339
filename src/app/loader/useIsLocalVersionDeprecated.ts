import { apiClient } from '@/api/apiClient';
import { log } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { storage } from '@/core/storage';
import { configuration } from '@/platform/configuration';
import { operatingSystem } from '@/platform/system';
import { useQuery } from '@tanstack/react-query';
import type { CheckOptions } from './checkOptions';
import { compareVersions } from './compareVersions';

/** Stores the lowest supported version from the server's last answer. */
const LOWEST_VERSION_KEY = 'lowest-version';

/** Checks the version by the server's last stored answer, in case the server is too slow at this start. */
export function wasLocalVersionDeprecated(): boolean {
  const lowestVersion = storage.getString(LOWEST_VERSION_KEY);
  return Boolean(lowestVersion) && isLocalVersionBelow(lowestVersion!);
}

function isLocalVersionBelow(lowestVersion: string): boolean {
  const { version } = configuration;
  return !version || compareVersions(version, lowestVersion) === -1;
}

/** Returns whether the server no longer supports this version. The user must then update the app from the store. */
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
