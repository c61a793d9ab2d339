import type { MangopayType } from '@/api/enumerations/documents';
import type { Company, UserDocument } from '@/api/records/company';
import type { User } from '@/api/records/user';

/** The newest document of a type decides, even if it was refused. */
export function getLatestDocument<Document extends Pick<UserDocument, 'id' | 'mangopay_type'>>({
  documents,
  type,
}: {
  documents?: Document[] | null;
  type: MangopayType;
}): Document | undefined {
  return documents?.filter(({ mangopay_type }) => mangopay_type === type).sort((a, b) => b.id - a.id)[0];
}

type State = Pick<UserDocument, 'state'>;

const SUBMITTED_STATES = ['succeeded', 'new', 'asked', 'created'];
const REPLACEABLE_STATES = ['failed', 'expired', 'invalidated'];

/** Whether the document is waiting for validation or was accepted. */
export function getIsDocumentSubmitted(document: State | undefined): boolean {
  return document !== undefined && SUBMITTED_STATES.includes(document.state);
}

/** Whether the user can submit a document: there is none yet, or the latest one is no longer valid. */
export function getCanFillValues(document: State | undefined): boolean {
  return document === undefined || REPLACEABLE_STATES.includes(document.state);
}

/** The server sends reasons in upper or lower case, some with the prefix "document_". */
export function getDeniedReason({ deny_reason }: Pick<UserDocument, 'deny_reason'>): string | undefined {
  return deny_reason?.toLowerCase().replace('document_', '');
}

/** Whether the user's company must declare its beneficial owners. Sole traders have none. */
export function getCanUserHaveUbos(
  user: Pick<User, 'company_id'> & { company?: Pick<Company, 'legal_status'> | null },
): boolean {
  return Boolean(user.company_id) && user.company?.legal_status !== 'soletrader';
}
