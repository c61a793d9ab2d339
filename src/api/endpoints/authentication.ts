import type { User, UserRegistration } from '../records/user';
import { defineEndpoints } from '../transport/defineEndpoints';
import type { RequestOptions } from '../transport/types';

interface Credentials {
  email: string;
  password: string;
}

export const createAuthenticationEndpoints = defineEndpoints(({ get, post }) => ({
  validateToken: (options?: RequestOptions) => get<{ data: User }>('/auth/validate_token', { options }),

  signInWithEmailAndPassword: (payload: Credentials, options?: RequestOptions) =>
    post<{ data: User }>('/auth/sign_in', { payload, options }),

  register: (payload: UserRegistration, options?: RequestOptions) =>
    post<{ data: User }>('/auth', { payload, options }),

  resetPassword: (
    { email, redirectUrl }: { email: string; redirectUrl?: string },
    options?: RequestOptions,
  ) => post('/auth/password', { payload: { email, redirect_url: redirectUrl || undefined }, options }),

  sendSMSConfirmCode: (options?: RequestOptions) =>
    post<{ success: boolean }>('/users/sms_confirm_code', { options }),
}));
