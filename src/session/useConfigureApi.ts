import { apiClient, completeUserAgent } from '@/api/apiClient';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log, withoutQuery } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { whenIdle } from '@/platform/idle';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { useEffect, useState } from 'react';

let isWatching = false;

/** Watches all answers. After one with status 401, checks whether the session is still valid. */
export function useConfigureApi() {
  useState(watchRefusals);
  useEffect(() => whenIdle(() => void completeUserAgent().catch(ErrorMonitoring.exception)), []);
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
