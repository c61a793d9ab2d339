import { toBoolean, toText, toTextOrNull } from '../http/fields';
import { INVALID, invalidFields, notPossible } from '../refusals';
import { decideDocument } from '../rules/documents';
import type { DeclarationRecord, DocumentState } from '../store/records';
import { viewCompany, viewDocument } from '../views/companies';
import { control } from './control';

const DOCUMENT_STATES: DocumentState[] = ['asked', 'succeeded', 'failed', 'expired', 'invalidated'];
const DECLARATION_STATES: DeclarationRecord['state'][] = [
  'new',
  'asked',
  'validated',
  'refused',
  'incompleted',
];

/** With these controls, tests decide on documents and company declarations in place of the payment provider. */
export const companyControls = [
  control('PATCH /documents/:documentId', ({ store, params, body }) => {
    const document = store.documents.require(Number(params.documentId));
    const state = DOCUMENT_STATES.find((name) => name === body.state);
    if (!state) throw invalidFields({ state: INVALID });
    decideDocument(store, document, {
      state,
      reason: toTextOrNull(body.deny_reason),
      reasonContent: toTextOrNull(body.deny_reason_content),
    });
    return viewDocument(document);
  }),

  control('PATCH /companies/:companyId', ({ store, params, body }) => {
    const company = store.companies.require(Number(params.companyId));
    if (body.declaration_state !== undefined) {
      const state = DECLARATION_STATES.find((name) => name === toText(body.declaration_state));
      if (!state) throw invalidFields({ declaration_state: INVALID });
      if (!company.declaration) throw notPossible();
      company.declaration.state = state;
    }
    if (body.kyc_validated !== undefined) company.kyc_validated = toBoolean(body.kyc_validated);
    return { ...viewCompany(company), declaration: company.declaration };
  }),
];
