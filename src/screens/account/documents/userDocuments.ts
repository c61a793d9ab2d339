import type { MangopayType } from '@/api/enumerations/documents';
import type { Company, UserDocument } from '@/api/records/company';
import type { User } from '@/api/records/user';

/** The document that counts for its type is the newest, refused or not. */
export function getLatestDocument<Document extends Pick<UserDocument, 'id' | 'mangopay_type'>>({
  documents = [],
  type,
}: {
  documents?: Document[];
  type: MangopayType;
}): Document | undefined {
  return documents.filter(({ mangopay_type }) => mangopay_type === type).sort((a, b) => b.id - a.id)[0];
}

type State = Pick<UserDocument, 'state'>;

const SUBMITTED_STATES = ['succeeded', 'new', 'asked', 'created'];
const REPLACEABLE_STATES = ['failed', 'expired', 'invalidated'];

/** It waits for its examination, or has passed it. */
export function getIsDocumentSubmitted(document: State | undefined): boolean {
  return document !== undefined && SUBMITTED_STATES.includes(document.state);
}

/** Whether the user may send one. */
export function getCanFillValues(document: State | undefined): boolean {
  return document === undefined || REPLACEABLE_STATES.includes(document.state);
}

/** The server writes reasons in either case, and some of them behind "document_". */
export function getDeniedReason({ deny_reason }: Pick<UserDocument, 'deny_reason'>): string | undefined {
  return deny_reason?.toLowerCase().replace('document_', '');
}

/** Whether a company owner declares who else owns the company. */
export function getCanUserHaveUbos(
  user: Pick<User, 'company_id'> & { company?: Pick<Company, 'legal_status'> | null },
): boolean {
  return Boolean(user.company_id) && user.company?.legal_status !== 'soletrader';
}
