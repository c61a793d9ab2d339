import type { MangopayType } from '@/api/enumerations/documents';
import type { UserDocument } from '@/api/records/company';
import type { User } from '@/api/records/user';

const CUSTOMER_COMPLETION_VALUES = {
  gender: 10,
  firstname: 10,
  lastname: 10,
  birthdate: 10,
  nationality: 10,
  email: 10,
  phone: 10,
  avatar: 10,
  bank_account_id: 10,
  IDENTITY_PROOF: 10,
} as const;

const COMPANY_OWNER_COMPLETION_VALUES = {
  gender: 7,
  firstname: 7,
  lastname: 7,
  birthdate: 7,
  nationality: 6,
  email: 6,
  phone: 6,
  avatar: 6,
  bank_account_id: 6,
  siret: 6,
  vat_number: 6,
  legal_status: 6,
  IDENTITY_PROOF: 6,
  REGISTRATION_PROOF: 6,
  DRIVING_LICENCE: 6,
  PRO_INSURANCE: 6,
} as const;

type Item = keyof typeof COMPANY_OWNER_COMPLETION_VALUES;
type CompletedUser = Partial<User>;

const VALUES_BY_ROLE: Partial<Record<User['role'], Partial<Record<Item, number>>>> = {
  customer: CUSTOMER_COMPLETION_VALUES,
  shop_owner: CUSTOMER_COMPLETION_VALUES,
  company_owner: COMPANY_OWNER_COMPLETION_VALUES,
};

/** How complete the profile is, in percent. It counts what payments and professional work require. */
export function computeProfileCompletion(user: CompletedUser): number {
  const values = (user.role && VALUES_BY_ROLE[user.role]) ?? {};
  return Object.entries(values)
    .filter(([item]) => hasItem(user, item as Item))
    .reduce((sum, [, value]) => sum + value, 0);
}

function hasItem(user: CompletedUser, item: Item): boolean {
  switch (item) {
    case 'vat_number':
      // Count the number as given for companies that are not subject to VAT, which have none.
      return Boolean(user.company?.vat_number || user.company?.subject_to_vat === false);
    case 'siret':
    case 'legal_status':
      return Boolean(user.company?.[item]);
    case 'IDENTITY_PROOF':
    case 'REGISTRATION_PROOF':
    case 'DRIVING_LICENCE':
    case 'PRO_INSURANCE':
      return checkIfDocumentIsValid({ profileKey: item, profileDocuments: user.documents });
    default:
      return Boolean(user[item]);
  }
}

/** Whether a document of this type was ever validated, even if a newer one was refused. */
export function checkIfDocumentIsValid({
  profileKey,
  profileDocuments,
}: {
  profileKey: MangopayType;
  profileDocuments?: Pick<UserDocument, 'mangopay_type' | 'state'>[] | null;
}): boolean {
  const isValid = ({ mangopay_type, state }: Pick<UserDocument, 'mangopay_type' | 'state'>) =>
    mangopay_type === profileKey && state === 'succeeded';
  return profileDocuments?.some(isValid) ?? false;
}
