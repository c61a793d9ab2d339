import { z } from 'zod';
import { CUSTOMER_ROLES, DELETE_ACCOUNT_REASONS, USER_GENDERS } from '../enumerations/users';
import { companySchema, userDocumentSchema } from './company';
import { userSummarySchema } from './userSummary';

/** The record of the signed-in user. Amounts are in cents. */
export const userSchema = userSummarySchema.extend({
  lastname: z.string(),
  full_name: z.string(),
  email: z.string(),
  phone: z.string().nullable(),
  phone_verified: z.boolean(),
  sign_up_finished: z.boolean(),
  provider: z.enum(['email', 'google_oauth2', 'facebook', 'apple']),
  /** Whether a customer sends or carries, null until the customer has chosen. Other users have no customer role. */
  customer_role: z.enum(CUSTOMER_ROLES).nullable(),
  gender: z.enum(USER_GENDERS).nullable(),
  birthdate: z.string().nullable(),
  nationality: z.string().nullable(),
  notification_newsletter: z.boolean(),
  accepted_cgu_version: z.string().nullable(),
  current_cgu_version: z.string().nullable(),
  referral_code: z.string(),
  identity_validated: z.boolean(),
  kyc_validated: z.boolean(),
  documents: z.array(userDocumentSchema).nullish(),
  company_id: z.int().nullable(),
  company: companySchema.nullable(),
  bank_account_id: z.int().nullable(),
  bank_account_owner: z.string().nullable(),
  bank_account_number: z.string().nullable(),
  address1: z.string().nullable(),
  address2: z.string().nullable(),
  city: z.string().nullable(),
  postal_code: z.string().nullable(),
  wallet_iban: z.string().nullable(),
  wallet_bic: z.string().nullable(),
  balance: z.int(),
  month_earning: z.int().optional(),
  year_earning: z.int().optional(),
  unread_or_action_needed_conversation_count: z.int(),
  /** The picture's key at the image service, like `avatar_key`. */
  avatar: z.string().nullable(),
  standard_rides_created: z.int(),
  prepaid_rides_created: z.int(),
  routes_created: z.int(),
  offers_created: z.int(),
  created_at: z.string(),
  updated_at: z.string(),
  last_activity_at: z.string(),
});

export type User = z.infer<typeof userSchema>;

interface CompanyRegistration {
  company_legal_status: string;
  company_siret: string;
  company_address1: string;
  company_address2: string;
  company_postal_code: string;
  company_city: string;
}

interface TermsAcceptance {
  accept_cgu: boolean;
  accepted_cgu_version: string;
}

/**
 * The members that users may change in their own record. Those of the last group can change only during registration.
 */
export type UserChanges = Partial<
  Pick<
    User,
    | 'email'
    | 'phone'
    | 'gender'
    | 'firstname'
    | 'lastname'
    | 'birthdate'
    | 'nationality'
    | 'business_name'
    | 'notification_newsletter'
    | 'customer_role'
    | 'sign_up_finished'
    | 'bank_account_owner'
    | 'bank_account_number'
    | 'address1'
    | 'address2'
    | 'postal_code'
    | 'city'
  > &
    TermsAcceptance &
    Pick<User, 'role'> & { referred_by_code: string } & CompanyRegistration
>;

export type UserRegistration = UserChanges & {
  email: string;
  password: string;
  password_confirmation: string;
};

export const accountDeletionCheckSchema = z.object({
  available: z.boolean(),
  /** Why the account cannot be deleted. */
  reason: z.enum(DELETE_ACCOUNT_REASONS).nullish(),
});

export type AccountDeletionCheck = z.infer<typeof accountDeletionCheckSchema>;
