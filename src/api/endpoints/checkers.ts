import type { UserRole } from '../enumerations/users';
import { defineEndpoints } from '../transport/defineEndpoints';
import type { FieldErrors, RequestOptions } from '../transport/types';

/** The phone number is free if `success` is true. Otherwise `belongs_to` names the account that uses it. */
interface PhoneCheck {
  success?: boolean;
  errors?: { belongs_to?: string };
}

/** For a wrong code, the server answers with status 200 and `success: false`. */
interface PhoneCodeCheck {
  success: boolean;
  errors?: FieldErrors;
}

export const createCheckersEndpoints = defineEndpoints(({ get, post }) => ({
  checkEmail: (email: string, options?: RequestOptions) =>
    post('/checkers/email', { payload: { email }, options }),

  checkPhone: ({ phone, role }: { phone: string; role: UserRole }, options?: RequestOptions) =>
    get<PhoneCheck>('/checkers/phone', { payload: { phone, roll: role }, options }),

  checkPhoneCode: (payload: { code: string; phone: string }, options?: RequestOptions) =>
    post<PhoneCodeCheck>('/checkers/phone', { payload, options }),
}));
