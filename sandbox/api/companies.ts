import { OK } from '../http/exchange';
import {
  type Fields,
  isFile,
  readSent,
  toBoolean,
  toDay,
  toFields,
  toText,
  toTextOrNull,
} from '../http/fields';
import { INVALID, invalidFields, notEntitled, notFound, tooLarge } from '../refusals';
import { addUbo, editUbo, removeUbo, submitDeclaration } from '../rules/companies';
import { detectDocument, keepFile, MAX_DOCUMENT_SIZE } from '../store/files';
import type { CompanyRecord, UboRecord } from '../store/records';
import { viewCompany, viewUbo } from '../views/companies';
import { operation, type PersonCall } from './operation';

export const companyOperations = [
  operation('PUT /companies/:companyId', 'U', (call) => {
    const { store, body } = call;
    const company = requireCompany(call);
    const changes = readSent(body, {
      title: toText,
      legal_status: toLegalStatus,
      siret: toTextOrNull,
      address1: toTextOrNull,
      address2: toTextOrNull,
      postal_code: toTextOrNull,
      city: toTextOrNull,
      subject_to_vat: toBoolean,
      vat_number: toTextOrNull,
    });
    if (changes.title === '') throw invalidFields({ title: INVALID });
    const terms = readTerms(toFields(body.company));
    if (terms !== undefined) {
      const previous = company.term_of_service_url;
      company.term_of_service_url = terms && keepFile(store, { type: 'application/pdf', data: terms });
      if (previous) store.files.delete(previous);
    }
    Object.assign(company, changes);
    return viewCompany(company);
  }),

  operation('GET /companies/:companyId/ubos', 'U', (call) => {
    const company = requireCompany(call);
    return call.store.ubos.filter((ubo) => ubo.company_id === company.id).map((ubo) => viewUbo(ubo, company));
  }),

  operation('POST /companies/:companyId/ubos', 'U', (call) => {
    const company = requireCompany(call);
    const fields = { ...EMPTY_UBO, ...readUbo(toFields(call.body.ubo)) };
    return viewUbo(addUbo(call.store, company, fields), company);
  }),

  operation('PUT /companies/:companyId/ubos/:uboId', 'U', (call) => {
    const company = requireCompany(call);
    const ubo = requireUbo(call, company);
    editUbo(company, ubo, readUbo(call.body));
    return viewUbo(ubo, company);
  }),

  operation('DELETE /companies/:companyId/ubos/:uboId', 'U', (call) => {
    const company = requireCompany(call);
    removeUbo(call.store, company, requireUbo(call, company));
    return OK;
  }),

  operation('POST /companies/:companyId/ubo_declarations/:declarationId/submit', 'U', (call) => {
    const company = requireCompany(call);
    if (company.declaration?.id !== Number(call.params.declarationId)) throw notFound();
    submitDeclaration(call.store, company);
    return OK;
  }),
];

const EMPTY_UBO = {
  firstname: '',
  lastname: '',
  address1: '',
  postal_code: '',
  city: '',
  country: '',
  birthdate: '',
  birthplace_city: '',
  birthplace_country: '',
  nationality: '',
};

function readUbo(fields: Fields) {
  return readSent(fields, {
    firstname: toText,
    lastname: toText,
    address1: toText,
    postal_code: toText,
    city: toText,
    country: toCountry,
    birthdate: (value) => toDay(value) ?? '',
    birthplace_city: toText,
    birthplace_country: toCountry,
    nationality: toCountry,
  });
}

function toCountry(value: unknown): string {
  const code = toText(value).toUpperCase();
  return /^[A-Z]{2}$/.test(code) ? code : '';
}

function toLegalStatus(value: unknown): CompanyRecord['legal_status'] {
  if (value === 'business' || value === 'soletrader') return value;
  throw invalidFields({ legal_status: INVALID });
}

/** The uploaded terms of service; null deletes the stored ones, undefined keeps them. */
function readTerms({ term_of_service: terms }: Fields): Buffer | null | undefined {
  if (terms === undefined || terms === null) return terms;
  const data = isFile(terms) ? terms.data : Buffer.alloc(0);
  if (data.length > MAX_DOCUMENT_SIZE) throw tooLarge();
  if (detectDocument(data) !== 'application/pdf') throw invalidFields({ term_of_service: INVALID });
  return data;
}

function requireCompany({ store, user, params }: PersonCall): CompanyRecord {
  const company = store.companies.require(Number(params.companyId));
  if (company.id !== user.company_id) throw notEntitled();
  return company;
}

function requireUbo({ store, params }: PersonCall, company: CompanyRecord): UboRecord {
  const ubo = store.ubos.require(Number(params.uboId));
  if (ubo.company_id !== company.id) throw notFound();
  return ubo;
}
