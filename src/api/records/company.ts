import { z } from 'zod';
import { DOCUMENT_STATES, MANGOPAY_TYPES, UBO_DECLARATION_STATES } from '../enumerations/documents';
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
  /** The address of the company's own terms of service. */
  term_of_service_url: z.string().nullable(),
});

export type Company = z.infer<typeof companySchema>;

/** All beneficial owners of a company share one declaration. */
export const uboDeclarationSchema = z.object({
  id: z.int(),
  state: z.enum(UBO_DECLARATION_STATES),
});

export type UboDeclaration = z.infer<typeof uboDeclarationSchema>;

/** A beneficial owner of a company. Countries are two-letter codes in upper case. */
export const uboSchema = z.object({
  id: z.int(),
  firstname: z.string(),
  lastname: z.string(),
  address1: z.string(),
  postal_code: z.string(),
  city: z.string(),
  country: z.string(),
  birthdate: z.string(),
  birthplace_city: z.string(),
  birthplace_country: z.string(),
  nationality: z.string(),
  ubo_declaration: uboDeclarationSchema,
});

export type Ubo = z.infer<typeof uboSchema>;

export type UboFields = Omit<Ubo, 'id' | 'ubo_declaration'>;

export const userDocumentSchema = z.object({
  /** A higher id means a newer document. */
  id: z.int(),
  mangopay_type: z.enum(MANGOPAY_TYPES),
  state: z.enum(DOCUMENT_STATES),
  /** One of the denied reasons, in upper or lower case, with or without the prefix "document_". */
  deny_reason: z.string().nullable(),
  deny_reason_content: z.string().nullable(),
});

export type UserDocument = z.infer<typeof userDocumentSchema>;
