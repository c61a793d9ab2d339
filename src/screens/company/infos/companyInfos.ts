import { LEGAL_STATUSES, type LegalStatus } from '@/api/enumerations/users';
import type { MangopayType } from '@/api/enumerations/documents';
import type { Company, Ubo } from '@/api/records/company';
import type { User } from '@/api/records/user';
import { across, optionalTextSchema, textSchema, ungroupedTextSchema } from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import type { DocumentPickerAsset } from '@/platform/picked-documents';
import { z } from 'zod';
import { getLatestDocument } from '../../account/documents/userDocuments';
import { getDocumentsSchema } from '../legal/legalDocuments';
import {
  type AssociateValues,
  DEFAULT_ASSOCIATE,
  getAssociatesSchema,
  getAssociateValues,
} from './associates';

/** The company record's name of each general field. */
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

export const GENERAL_FIELDS = Object.keys(GENERAL_KEYS) as (keyof typeof GENERAL_KEYS)[];

export function getCompanyInfosFormValidationSchema({
  canEditUbos,
  t,
}: { canEditUbos: boolean } & WithTranslation) {
  const general = z
    .object({
      title: textSchema,
      // Accept `undefined` as input, which the field holds until a status is chosen.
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

/** The company with the user's changes, undefined where there are none. */
export function getChangedCompany(company: Company, general: CompanyInfos['general']): Company | undefined {
  const saved = getCompanyInfosDefaultValues({ company, ubos: [] }).general;
  const changes = GENERAL_FIELDS.filter((field) => (general[field] || null) !== (saved[field] || null));
  if (changes.length === 0) return undefined;
  return {
    ...company,
    ...Object.fromEntries(changes.map((field) => [GENERAL_KEYS[field], general[field]])),
  };
}

/** Fields that a validated document has proved are locked, unless they are empty. */
export function getLockedGeneralFields(company: Company, documents: User['documents']) {
  const isProved = (type: MangopayType) => getLatestDocument({ documents, type })?.state === 'succeeded';
  const isRegistrationProved = isProved('REGISTRATION_PROOF');
  const isNameProved = isRegistrationProved || isProved('ARTICLES_OF_ASSOCIATION');
  const locks = { title: isNameProved, legalStatus: isNameProved, siret: isRegistrationProved };
  return (['title', 'legalStatus', 'siret'] as const).filter(
    (field) => locks[field] && company[GENERAL_KEYS[field]],
  );
}
