import type { UserRole } from '../enumerations/users';
import { request } from '../transport/request';
import type { ClientContext, FieldErrors, RequestOptions } from '../transport/types';

/** Free when `success` is true, else `belongs_to` names the account that uses the number. */
interface PhoneCheck {
  success?: boolean;
  errors?: { belongs_to?: string };
}

/** A wrong code is no refusal: it comes with status 200. */
interface PhoneCodeCheck {
  success: boolean;
  errors?: FieldErrors;
}

export const createCheckersEndpoints = (context: ClientContext) => ({
  checkEmail: (email: string, options?: RequestOptions) =>
    request({ ...context, method: 'POST', url: '/checkers/email', payload: { email }, options }),

  checkPhone: ({ phone, role }: { phone: string; role: UserRole }, options?: RequestOptions) =>
    request<PhoneCheck>({
      ...context,
      method: 'GET',
      url: '/checkers/phone',
      // The server reads the role under this name.
      payload: { phone, roll: role },
      options,
    }),

  checkPhoneCode: (payload: { code: string; phone: string }, options?: RequestOptions) =>
    request<PhoneCodeCheck>({ ...context, method: 'POST', url: '/checkers/phone', payload, options }),
});
