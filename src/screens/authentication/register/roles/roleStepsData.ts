import { CUSTOMER_OR_PRO_KINDS_VALUES, SENDER_OR_RIDER_KINDS_VALUES } from './kinds';
import { z } from 'zod';

export const getSenderOrRiderStepDefaultValues = () => ({ kind: undefined });

export const getCustomerOrProStepDefaultValues = () => ({ kind: undefined });

export const getSenderOrRiderStepSchema = () => z.object({ kind: z.enum(SENDER_OR_RIDER_KINDS_VALUES) });

export const getCustomerOrProStepSchema = () => z.object({ kind: z.enum(CUSTOMER_OR_PRO_KINDS_VALUES) });
