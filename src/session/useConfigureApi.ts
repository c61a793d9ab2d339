import { apiClient, tellUserAgent } from '@/api/apiClient';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log, withoutQuery } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { whenIdle } from '@/platform/idle';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { useEffect, useState } from 'react';

let isWatching = false;

/** From the first render on, any answer with status 401 makes the app ask whether the session still holds. */
export function useConfigureApi() {
  useState(watchRefusals);
  // An iPhone starts its web engine to find out, for which the first screen should not wait.
  useEffect(() => whenIdle(() => void tellUserAgent().catch(ErrorMonitoring.exception)), []);
  return apiClient;
}

function watchRefusals(): void {
  if (isWatching) return;
  isWatching = true;

  log('useConfigureApi', `Api base url: ${ENVIRONMENT_VARIABLES.apiUrl}`);
  apiClient.instance.addMonitor(({ status, url }) => {
    if (status !== 401) return;
    const address = withoutQuery(url);
    log(
      'useConfigureApi',
      `Detected 401 status code, invalidating current user... Request url was: ${address}`,
    );
    void invalidateCurrentUser();
  });
}
