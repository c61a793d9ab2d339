import type { User, UserRegistration } from '../records/user';
import { request } from '../transport/request';
import type { ClientContext, RequestOptions } from '../transport/types';

interface Credentials {
  email: string;
  password: string;
}

export const createAuthenticationEndpoints = (context: ClientContext) => ({
  validateToken: (options?: RequestOptions) =>
    request<{ data: User }>({ ...context, method: 'GET', url: '/auth/validate_token', options }),

  signInWithEmailAndPassword: (payload: Credentials, options?: RequestOptions) =>
    request<{ data: User }>({ ...context, method: 'POST', url: '/auth/sign_in', payload, options }),

  register: (payload: UserRegistration, options?: RequestOptions) =>
    request<{ data: User }>({ ...context, method: 'POST', url: '/auth', payload, options }),

  resetPassword: (
    { email, redirectUrl }: { email: string; redirectUrl?: string },
    options?: RequestOptions,
  ) =>
    request({
      ...context,
      method: 'POST',
      url: '/auth/password',
      payload: { email, redirect_url: redirectUrl || undefined },
      options,
    }),

  sendSMSConfirmCode: (options?: RequestOptions) =>
    request<{ success: boolean }>({ ...context, method: 'POST', url: '/users/sms_confirm_code', options }),
});
