import type { UserRole } from '@/api/enumerations/users';
import { z } from 'zod';

/** The roles that a registration can give. */
export type RegisteredRole = Extract<UserRole, 'customer' | 'shop_owner' | 'company_owner'>;

export enum SenderOrRiderKinds {
  Sender = 'sender',
  Rider = 'rider',
}
export const SENDER_OR_RIDER_KINDS_VALUES = Object.values(SenderOrRiderKinds);

export enum CustomerOrProKinds {
  Customer = 'customer',
  Pro = 'pro',
}
export const CUSTOMER_OR_PRO_KINDS_VALUES = Object.values(CustomerOrProKinds);

export const getSenderOrRiderStepDefaultValues = () => ({ kind: undefined });

export const getCustomerOrProStepDefaultValues = () => ({ kind: undefined });

export const getSenderOrRiderStepSchema = () => z.object({ kind: z.enum(SENDER_OR_RIDER_KINDS_VALUES) });

export const getCustomerOrProStepSchema = () => z.object({ kind: z.enum(CUSTOMER_OR_PRO_KINDS_VALUES) });
