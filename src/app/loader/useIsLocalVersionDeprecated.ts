import { apiClient } from '@/api/apiClient';
import { log } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { configuration } from '@/platform/configuration';
import { operatingSystem } from '@/platform/system';
import { useQuery } from '@tanstack/react-query';
import type { CheckOptions } from './checkOptions';
import { compareVersions } from './compareVersions';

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
  if (!remoteVersion) {
    log('queryIsLocalVersionDeprecated', 'Remote mobile version is falsy 🤔');
    return false;
  }

  const localVersion = configuration.version;
  const isDeprecated = !localVersion || compareVersions(localVersion, remoteVersion) === -1;
  log('queryIsLocalVersionDeprecated', `Local: ${localVersion}, remote: ${remoteVersion}.`, { isDeprecated });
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
