import { defineEndpoints } from '../transport/defineEndpoints';
import type { RequestOptions } from '../transport/types';

interface PushToken {
  token: string;
  platform: string;
  device_name: string | null;
}

export const createNotificationsEndpoints = defineEndpoints(({ post, remove }) => ({
  addPushNotificationsToken: (payload: { expo_token: PushToken }, options?: RequestOptions) =>
    post('/auth/push_token', { payload, options }),

  deletePushNotificationsToken: (
    payload: { expo_token: Pick<PushToken, 'token'> },
    options?: RequestOptions,
  ) => remove('/auth/push_token', { payload, options }),
}));
