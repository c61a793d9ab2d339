import { log } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { isUpdateAvailable } from '@/platform/updates';
import { useQuery } from '@tanstack/react-query';
import type { CheckOptions } from './checkOptions';

export async function queryIsExpoUpdateAvailable(): Promise<boolean> {
  log('queryIsExpoUpdateAvailable', 'Checking if an update is available...');
  if (ENVIRONMENT_VARIABLES.isDev) {
    log('queryIsExpoUpdateAvailable', "We are in development mode, we don't check for updates.");
    return false;
  }
  const isAvailable = await isUpdateAvailable();
  log('queryIsExpoUpdateAvailable', isAvailable ? 'Update available 🥳' : 'No update available ☀️');
  return isAvailable;
}

export const USE_IS_EXPO_UPDATE_AVAILABLE_QUERY_KEY = 'USE_IS_EXPO_UPDATE_AVAILABLE';

export function useIsExpoUpdateAvailable(options: CheckOptions) {
  return useQuery({
    queryKey: [USE_IS_EXPO_UPDATE_AVAILABLE_QUERY_KEY],
    queryFn: queryIsExpoUpdateAvailable,
    ...options,
  });
}
