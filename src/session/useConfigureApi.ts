import { apiClient } from '@/api/apiClient';
import { log, withoutQuery } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { useState } from 'react';

let isWatching = false;

/** From the first render on, any answer with status 401 makes the app ask whether the session still holds. */
export function useConfigureApi() {
  useState(watchRefusals);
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
