import type { Company } from '@/api/records/company';
import type { User } from '@/api/records/user';

type Carrier = Pick<User, 'role' | 'identity_validated'> & {
  company?: Pick<Company, 'address1' | 'city' | 'postal_code' | 'siret'> | null;
};

/** Professional carriers prove who they are before they carry anything. */
export function getShouldRequestIdentityDocuments(user: Carrier | null | undefined): boolean {
  return user?.role === 'company_owner' && !user.identity_validated;
}

/** Their company's papers are looked at once its number and address are known. */
export function getShouldRequestCompanyInfos(user: Carrier | null | undefined): boolean {
  if (user?.role !== 'company_owner') return false;
  const { address1, city, postal_code, siret } = user.company ?? {};
  return !(address1 && city && postal_code && siret);
}

/** What a press on "Me proposer" and the like leads to, first match wins. */
export function getNewProposalGate(
  user: Carrier | null | undefined,
  { isReservedForPro }: { isReservedForPro: boolean },
): 'reservedForPro' | 'requestIdentityDocuments' | 'newProposal' {
  if (isReservedForPro && user?.role !== 'company_owner') return 'reservedForPro';
  return getShouldRequestIdentityDocuments(user) ? 'requestIdentityDocuments' : 'newProposal';
}
