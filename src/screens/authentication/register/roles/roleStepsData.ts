import type { UserRole } from '@/api/enumerations/users';
import { z } from 'zod';

/** The roles that a registration can lead to. */
export type RegisteredRole = Extract<UserRole, 'customer' | 'shop_owner' | 'company_owner'>;

export const SenderOrRiderKinds = {
  Sender: 'sender',
  Rider: 'rider',
} as const;
export type SenderOrRiderKinds = (typeof SenderOrRiderKinds)[keyof typeof SenderOrRiderKinds];
export const SENDER_OR_RIDER_KINDS_VALUES = Object.values(SenderOrRiderKinds);

export const CustomerOrProKinds = {
  Customer: 'customer',
  Pro: 'pro',
} as const;
export type CustomerOrProKinds = (typeof CustomerOrProKinds)[keyof typeof CustomerOrProKinds];
export const CUSTOMER_OR_PRO_KINDS_VALUES = Object.values(CustomerOrProKinds);

export const getSenderOrRiderStepDefaultValues = () => ({ kind: undefined });

export const getCustomerOrProStepDefaultValues = () => ({ kind: undefined });

/** Signed-in users may skip the question: the app asks again after the registration. */
export function getSenderOrRiderStepSchema({ isSignedIn }: { isSignedIn: boolean }) {
  const kind = z.enum(SENDER_OR_RIDER_KINDS_VALUES);
  return z.object({ kind: isSignedIn ? kind.optional() : kind });
}

export const getCustomerOrProStepSchema = () => z.object({ kind: z.enum(CUSTOMER_OR_PRO_KINDS_VALUES) });
