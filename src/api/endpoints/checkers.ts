import type { UserRole } from '../enumerations/users';
import { defineEndpoints } from '../transport/defineEndpoints';
import type { FieldErrors, RequestOptions } from '../transport/types';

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

export const createCheckersEndpoints = defineEndpoints(({ get, post }) => ({
  checkEmail: (email: string, options?: RequestOptions) =>
    post('/checkers/email', { payload: { email }, options }),

  checkPhone: ({ phone, role }: { phone: string; role: UserRole }, options?: RequestOptions) =>
    get<PhoneCheck>('/checkers/phone', { payload: { phone, roll: role }, options }),

  checkPhoneCode: (payload: { code: string; phone: string }, options?: RequestOptions) =>
    post<PhoneCodeCheck>('/checkers/phone', { payload, options }),
}));
