import { request } from '../transport/request';
import type { ClientContext, RequestOptions } from '../transport/types';

interface PushToken {
  token: string;
  platform: string;
  device_name: string | null;
}

export const createNotificationsEndpoints = (context: ClientContext) => ({
  addPushNotificationsToken: (payload: { expo_token: PushToken }, options?: RequestOptions) =>
    request({ ...context, method: 'POST', url: '/auth/push_token', payload, options }),

  deletePushNotificationsToken: (
    payload: { expo_token: Pick<PushToken, 'token'> },
    options?: RequestOptions,
  ) => request({ ...context, method: 'DELETE', url: '/auth/push_token', payload, options }),
});
