import { INVALID, invalidFields, notPossible } from '../refusals';
import type { CompanyRecord, DeclarationRecord, UboRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';

const EDITABLE_STATES: DeclarationRecord['state'][] = ['new', 'refused', 'incompleted'];

type UboFields = Omit<UboRecord, 'id' | 'company_id'>;

/** Adds a company. Its owner can fill in missing fields later. */
export function addCompany(
  store: Store,
  owner: UserRecord,
  fields: Partial<CompanyRecord> & { title: string },
): CompanyRecord {
  const company = store.companies.add({
    legal_status: 'business',
    siret: null,
    address1: null,
    address2: null,
    postal_code: null,
    city: null,
    subject_to_vat: false,
    vat_number: null,
    kyc_validated: false,
    term_of_service_url: null,
    declaration: null,
    ...fields,
  });
  owner.company_id = company.id;
  return company;
}

/** Adds a beneficial owner ("UBO"). All those of a company share one declaration, created with the first. */
export function addUbo(store: Store, company: CompanyRecord, fields: UboFields): UboRecord {
  requireEditable(company);
  requireComplete(fields);
  company.declaration ??= { id: company.id, state: 'new' };
  return store.ubos.add({ ...fields, company_id: company.id });
}

export function editUbo(company: CompanyRecord, ubo: UboRecord, changes: Partial<UboFields>): void {
  requireEditable(company);
  requireComplete({ ...ubo, ...changes });
  Object.assign(ubo, changes);
}

export function removeUbo(store: Store, company: CompanyRecord, ubo: UboRecord): void {
  requireEditable(company);
  store.ubos.delete(ubo.id);
}

export function submitDeclaration(store: Store, company: CompanyRecord): void {
  requireEditable(company);
  const hasOwners = store.ubos.find((ubo) => ubo.company_id === company.id) !== undefined;
  if (!company.declaration || !hasOwners) throw notPossible();
  company.declaration.state = 'asked';
}

function requireEditable({ declaration }: CompanyRecord): void {
  if (declaration && !EDITABLE_STATES.includes(declaration.state)) throw notPossible();
}

function requireComplete(fields: UboFields): void {
  const empty = Object.entries(fields).filter(([, value]) => value === '');
  if (empty.length > 0) throw invalidFields(Object.fromEntries(empty.map(([name]) => [name, INVALID])));
}
