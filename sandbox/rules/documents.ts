import { toFrenchDay } from '../clock';
import { INVALID, invalidFields, tooLarge } from '../refusals';
import { detectDocument, keepFile, MAX_DOCUMENT_SIZE } from '../store/files';
import type { DocumentRecord, DocumentState, DocumentType, UserRecord } from '../store/records';
import type { Store } from '../store/store';

const TYPES: DocumentType[] = [
  'IDENTITY_PROOF',
  'ARTICLES_OF_ASSOCIATION',
  'REGISTRATION_PROOF',
  'DRIVING_LICENCE',
  'PRO_INSURANCE',
];

interface Upload {
  type: string;
  documentType: string | null;
  expiryDay: string | null;
  files: Buffer[];
}

export function addDocument(store: Store, user: UserRecord, upload: Upload): DocumentRecord {
  const { type, documentType, expiryDay, files } = upload;
  const today = toFrenchDay(store.clock.now());
  const refusals: Record<string, string> = {};
  if (!isDocumentType(type)) refusals.mangopay_type = INVALID;
  if (type === 'IDENTITY_PROOF' && !documentType) refusals.document_type = INVALID;
  if (type === 'DRIVING_LICENCE' && !(expiryDay && expiryDay > today)) refusals.expired_at = INVALID;
  if (files.length === 0) refusals.attachment1 = INVALID;
  for (const [index, file] of files.entries()) {
    if (file.length > MAX_DOCUMENT_SIZE) throw tooLarge();
    if (!detectDocument(file)) refusals[`attachment${index + 1}`] = INVALID;
  }
  if (!isDocumentType(type) || Object.keys(refusals).length > 0) throw invalidFields(refusals);
  return store.documents.add({
    user_id: user.id,
    mangopay_type: type,
    document_type: documentType,
    expired_at: expiryDay,
    attachments: files.map((data) => keepFile(store, { type: detectDocument(data) ?? '', data })),
    state: 'created',
    deny_reason: null,
    deny_reason_content: null,
  });
}

/** Sets the result of a document's examination. A successful one also validates the user or the company. */
export function decideDocument(
  store: Store,
  document: DocumentRecord,
  decision: { state: DocumentState; reason: string | null; reasonContent: string | null },
): void {
  const isFailed = decision.state === 'failed';
  document.state = decision.state;
  document.deny_reason = isFailed ? decision.reason : null;
  document.deny_reason_content = isFailed ? decision.reasonContent : null;
  if (document.state !== 'succeeded') return;
  const user = store.users.require(document.user_id);
  if (document.mangopay_type === 'IDENTITY_PROOF') {
    user.identity_validated = true;
    user.kyc_validated = true;
  }
  const company = store.companies.get(user.company_id);
  if (company && document.mangopay_type === 'REGISTRATION_PROOF') company.kyc_validated = true;
}

function isDocumentType(type: string): type is DocumentType {
  return (TYPES as string[]).includes(type);
}
