import type { CompanyRecord, DocumentRecord, UboRecord } from '../store/records';

export function viewCompany({ declaration, ...company }: CompanyRecord) {
  return company;
}

export function viewUbo({ company_id, ...ubo }: UboRecord, company: CompanyRecord) {
  return { ...ubo, ubo_declaration: company.declaration };
}

export function viewDocument({ id, mangopay_type, state, deny_reason, deny_reason_content }: DocumentRecord) {
  return { id, mangopay_type, state, deny_reason, deny_reason_content };
}
