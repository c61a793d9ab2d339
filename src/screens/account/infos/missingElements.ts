import type { MangopayType } from '@/api/enumerations/documents';
import type { Ubo } from '@/api/records/company';
import type { User } from '@/api/records/user';
import { getCanFillValues, getCanUserHaveUbos, getLatestDocument } from '../documents/userDocuments';

export type Profile = Pick<
  User,
  'avatar_key' | 'documents' | 'company_id' | 'company' | 'bank_account_id'
> & {
  ubos?: Ubo[];
};

type Element = 'avatar' | 'address' | 'siret' | 'vatNumber' | 'ubos' | 'bankAccount' | MangopayType;

/** Missing elements by the screen on which the user can add them. */
export type MissingElements = Record<
  'personalInfos' | 'companyInfos' | 'companyDocuments' | 'bankDetails',
  Element[]
>;

/**
 * What the user can still add to complete the profile. Documents that wait for validation do not count as missing, nor
 * do elements that sole traders and companies without VAT do not have.
 */
export function getMissingElements(profile: Profile): MissingElements {
  const { company } = profile;
  const hasAddress = company?.address1 && company.city && company.postal_code;
  const hasOwners = getCanUserHaveUbos(profile);
  const canSend = (type: MangopayType) =>
    getCanFillValues(getLatestDocument({ documents: profile.documents, type }));

  return {
    personalInfos: getNames({ avatar: !profile.avatar_key, IDENTITY_PROOF: canSend('IDENTITY_PROOF') }),
    companyInfos: getNames({
      address: !hasAddress,
      siret: !company?.siret,
      vatNumber: company?.subject_to_vat !== false && !company?.vat_number,
      ubos: hasOwners && !profile.ubos?.length,
      ARTICLES_OF_ASSOCIATION: hasOwners && canSend('ARTICLES_OF_ASSOCIATION'),
    }),
    companyDocuments: getNames({
      REGISTRATION_PROOF: canSend('REGISTRATION_PROOF'),
      DRIVING_LICENCE: canSend('DRIVING_LICENCE'),
      PRO_INSURANCE: canSend('PRO_INSURANCE'),
    }),
    bankDetails: getNames({ bankAccount: profile.bank_account_id == null }),
  };
}

function getNames(isMissing: Partial<Record<Element, boolean>>): Element[] {
  return (Object.keys(isMissing) as Element[]).filter((element) => isMissing[element]);
}
