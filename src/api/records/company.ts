import { z } from 'zod';
import { LEGAL_STATUSES } from '../enumerations/users';

export const companySchema = z.object({
  id: z.int(),
  title: z.string().nullable(),
  /** A "soletrader" has no beneficial owners. */
  legal_status: z.enum(LEGAL_STATUSES).nullable(),
  siret: z.string().nullable(),
  address1: z.string().nullable(),
  address2: z.string().nullable(),
  postal_code: z.string().nullable(),
  city: z.string().nullable(),
  subject_to_vat: z.boolean().nullable(),
  vat_number: z.string().nullable(),
  kyc_validated: z.boolean().nullable(),
  /** The company's own terms of service. */
  term_of_service_url: z.string().nullable(),
});

export type Company = z.infer<typeof companySchema>;
