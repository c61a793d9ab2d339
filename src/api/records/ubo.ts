import { z } from 'zod';
import { UBO_DECLARATION_STATES } from '../enumerations/documents';

/** All beneficial owners of a company share one declaration. */
export const uboDeclarationSchema = z.object({
  id: z.int(),
  state: z.enum(UBO_DECLARATION_STATES),
});

export type UboDeclaration = z.infer<typeof uboDeclarationSchema>;

/** A beneficial owner of a company. Countries are two capital letters. */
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
