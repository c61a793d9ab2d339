import { LEGAL_STATUSES, type LegalStatus } from '@/api/enumerations/users';
import type { Company, Ubo } from '@/api/records/company';
import { across, optionalTextSchema, textSchema, ungroupedTextSchema } from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import type { DocumentPickerAsset } from '@/platform/picked-documents';
import { z } from 'zod';
import { getDocumentsSchema } from '../legal/legalDocuments';
import {
  type AssociateValues,
  DEFAULT_ASSOCIATE,
  getAssociatesSchema,
  getAssociateValues,
} from './associates';

/** Where the form's general fields go in the company's record. */
export const GENERAL_KEYS = {
  title: 'title',
  legalStatus: 'legal_status',
  siret: 'siret',
  address: 'address1',
  complement: 'address2',
  postalCode: 'postal_code',
  city: 'city',
  subjectToVAT: 'subject_to_vat',
  vatNumber: 'vat_number',
} as const satisfies Record<string, keyof Company>;

export function getCompanyInfosFormValidationSchema({
  canEditUbos,
  t,
}: { canEditUbos: boolean } & WithTranslation) {
  const general = z
    .object({
      title: textSchema,
      // It may still have to be chosen.
      legalStatus: z.preprocess((status: LegalStatus | undefined) => status, z.enum(LEGAL_STATUSES)),
      siret: ungroupedTextSchema,
      address: textSchema,
      complement: optionalTextSchema,
      postalCode: textSchema,
      city: textSchema,
      subjectToVAT: z.boolean(),
      vatNumber: optionalTextSchema,
    })
    .refine(
      ({ subjectToVAT, vatNumber }) => !subjectToVAT || Boolean(vatNumber),
      across('vatNumber', t('required', { ns: 'form' })),
    );
  const ubo = z.object({
    companyStatusesDocuments: getDocumentsSchema(t),
    associates: getAssociatesSchema({ canEditUbos, t }),
  });
  return z.object({ general, ubo });
}

export type CompanyInfos = z.output<ReturnType<typeof getCompanyInfosFormValidationSchema>>;

export function getCompanyInfosDefaultValues({ company, ubos }: { company: Company | null; ubos: Ubo[] }) {
  return {
    general: {
      title: company?.title ?? '',
      legalStatus: company?.legal_status ?? undefined,
      siret: company?.siret ?? '',
      address: company?.address1 ?? '',
      complement: company?.address2 ?? '',
      postalCode: company?.postal_code ?? '',
      city: company?.city ?? '',
      subjectToVAT: company?.subject_to_vat ?? false,
      vatNumber: company?.vat_number ?? '',
    },
    ubo: {
      companyStatusesDocuments: [] as DocumentPickerAsset[],
      associates: ubos.length > 0 ? ubos.map(getAssociateValues) : ([DEFAULT_ASSOCIATE] as AssociateValues[]),
    },
  };
}

/** As the form had it when it was opened, or saved last. */
export type SavedGeneral = Partial<Record<keyof typeof GENERAL_KEYS, unknown>>;

/**
 * The company with what the user has changed; nothing where that is nothing. Another device may have changed the rest
 * since the form was opened.
 */
export function getChangedCompany(
  company: Company,
  saved: SavedGeneral,
  general: CompanyInfos['general'],
): Company | undefined {
  const fields = Object.entries(GENERAL_KEYS) as [keyof typeof GENERAL_KEYS, keyof Company][];
  const changes = fields.filter(([field]) => (general[field] || null) !== (saved[field] || null));
  if (changes.length === 0) return undefined;
  return { ...company, ...Object.fromEntries(changes.map(([field, key]) => [key, general[field]])) };
}
