import type { Company } from '@/api/records/company';
import type { User } from '@/api/records/user';

type Carrier = Pick<User, 'role' | 'identity_validated'> & {
  company?: Pick<Company, 'address1' | 'city' | 'postal_code' | 'siret'> | null;
};

/** Whether a professional carrier has to send identity documents before making an offer. */
export function getShouldRequestIdentityDocuments(user: Carrier | null | undefined): boolean {
  return user?.role === 'company_owner' && !user.identity_validated;
}

/** Whether a professional carrier has to give the company's number and address before the documents. */
export function getShouldRequestCompanyInfos(user: Carrier | null | undefined): boolean {
  if (user?.role !== 'company_owner') return false;
  const { address1, city, postal_code, siret } = user.company ?? {};
  return !(address1 && city && postal_code && siret);
}

/** What opens when a carrier presses "Me proposer" or "Discuter", first match wins. */
export function getNewProposalGate(
  user: Carrier | null | undefined,
  { isReservedForPro }: { isReservedForPro: boolean },
): 'reservedForPro' | 'requestIdentityDocuments' | 'newProposal' {
  if (isReservedForPro && user?.role !== 'company_owner') return 'reservedForPro';
  return getShouldRequestIdentityDocuments(user) ? 'requestIdentityDocuments' : 'newProposal';
}
