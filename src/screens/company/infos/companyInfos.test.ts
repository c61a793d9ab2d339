import { apiClient } from '@/api/apiClient';
import type { Company, Ubo } from '@/api/records/company';
import { getTranslate } from '@/i18n/translate';
import { type AssociateValues, DEFAULT_ASSOCIATE, getAssociateValues } from './associates';
import {
  getChangedCompany,
  getCompanyInfosDefaultValues,
  getCompanyInfosFormValidationSchema,
} from './companyInfos';
import { syncUbos } from './syncUbos';

const t = getTranslate('form');
const schema = getCompanyInfosFormValidationSchema({ canEditUbos: true, t });

const company = {
  id: 1,
  title: 'Morel',
  legal_status: 'business',
  siret: '123',
  address1: '1 rue Haute',
  address2: null,
  postal_code: '69001',
  city: 'Lyon',
  subject_to_vat: null,
  vat_number: null,
} as Company;

const getUbo = (id: number): Ubo => ({
  id,
  firstname: 'Marc',
  lastname: 'Morel',
  address1: '1 rue Haute',
  postal_code: '69001',
  city: 'Lyon',
  country: 'FR',
  birthdate: '1980-02-03',
  birthplace_city: 'Bruxelles',
  birthplace_country: 'BE',
  nationality: 'FR',
  ubo_declaration: { id: 70, state: 'new' },
});
const marc = getAssociateValues(getUbo(1));

const getFaults = (associates: AssociateValues[], general = {}) => {
  const values = getCompanyInfosDefaultValues({ company, ubos: [] });
  const result = schema.safeParse({
    general: { ...values.general, ...general },
    ubo: { ...values.ubo, associates },
  });
  return result.error?.issues.map(({ path }) => path.join('.')) ?? [];
};

test('an empty new owner is valid; one with an empty field, or a saved owner who was emptied, is not', () => {
  const emptied = { ...DEFAULT_ASSOCIATE, country: null };
  expect(getFaults([marc, emptied])).toEqual([]);
  expect(getFaults([{ ...marc, city: ' ' }])).toEqual(['ubo.associates.0.city']);
  expect(getFaults([{ ...DEFAULT_ASSOCIATE, firstName: 'Ada' }])).toHaveLength(9);
  expect(getFaults([{ ...emptied, id: 1 }])).toHaveLength(10);
  expect(getFaults([marc], { subjectToVAT: true })).toEqual(['general.vatNumber']);
});

test('locked owners with missing fields do not prevent saving the company', () => {
  const values = getCompanyInfosDefaultValues({
    company: { ...company, siret: '123 456 789 00012' },
    ubos: [{ ...getUbo(1), birthplace_city: '' }],
  });
  expect(schema.safeParse(values).success).toBe(false);
  const { general } = getCompanyInfosFormValidationSchema({ canEditUbos: false, t }).parse(values);
  expect(general.siret).toBe('12345678900012');
});

test('an unchanged company is not sent', () => {
  const { general } = schema.parse(getCompanyInfosDefaultValues({ company, ubos: [] }));
  expect(getChangedCompany(company, general)).toBeUndefined();
  expect(getChangedCompany(company, { ...general, city: 'Paris' })).toEqual({ ...company, city: 'Paris' });
});

test('owners are added, then deleted, then edited; if one cannot be added, the others still are', async () => {
  const calls: string[] = [];
  const { profile } = apiClient.endpoints;
  const answer = (call: string, data: unknown) => {
    calls.push(call);
    return Promise.resolve({ ok: true, data } as never);
  };
  jest.spyOn(profile, 'addUbo').mockImplementation(({ ubo }) => answer(`add ${ubo.firstname}`, getUbo(9)));
  jest.spyOn(profile, 'deleteUbo').mockImplementation(({ uboId }) => answer(`delete ${uboId}`, {}));
  jest
    .spyOn(profile, 'editUbo')
    .mockImplementation(({ uboId, ubo }) => answer(`edit ${uboId} ${ubo.birthplace_country}`, getUbo(1)));
  const onAdded = jest.fn();
  const ada = { ...marc, id: undefined, firstName: 'Ada' };
  const sync = (associates: AssociateValues[], currentUbos = [getUbo(1), getUbo(2)]) =>
    syncUbos({ companyId: 1, currentUbos, associates, onAdded, t });

  expect(await sync([{ ...marc, birthCountry: 'Switzerland (Schweiz)' }, DEFAULT_ASSOCIATE, ada])).toBe(70);
  expect(calls).toEqual(['add Ada', 'delete 2', 'edit 1 CH']);
  expect(onAdded).toHaveBeenCalledWith(2, expect.objectContaining({ id: 9 }));
  expect(await sync([DEFAULT_ASSOCIATE], [])).toBeUndefined();

  calls.length = 0;
  onAdded.mockClear();
  const refusal = { ok: false, status: 422, url: '', data: { errors: { city: ['est inconnue'] } } };
  jest.spyOn(profile, 'addUbo').mockResolvedValueOnce(refusal as never);
  await expect(sync([ada, ada])).rejects.toMatchObject({
    errors: { 'ubo.associates.0.city': ['est inconnue'] },
  });
  expect(onAdded).toHaveBeenCalledWith(1, expect.anything());
  expect(calls).toEqual(['add Ada']);
});

test('an owner is added once although the answer is lost', async () => {
  const { profile } = apiClient.endpoints;
  const ada = { ...getUbo(9), firstname: 'Ada' };
  const addUbo = jest.spyOn(profile, 'addUbo').mockClear().mockRejectedValueOnce(new TypeError('Lost'));
  jest.spyOn(profile, 'getUbos').mockResolvedValue({ ok: true, data: [getUbo(1), ada] } as never);
  const onAdded = jest.fn();
  const associates = [marc, { ...marc, id: undefined, firstName: 'Ada' }];
  await syncUbos({ companyId: 1, currentUbos: [getUbo(1)], associates, onAdded, t });
  expect(addUbo).toHaveBeenCalledTimes(1);
  expect(onAdded).toHaveBeenCalledWith(1, ada);
});

test('an owner who was added before the connection failed is not deleted by the next save', async () => {
  const { profile } = apiClient.endpoints;
  const ada = { ...getUbo(9), firstname: 'Ada' };
  const lost = new TypeError('Lost');
  jest.spyOn(profile, 'addUbo').mockRejectedValueOnce(lost);
  const deleteUbo = jest.spyOn(profile, 'deleteUbo').mockClear();
  const getUbos = jest.spyOn(profile, 'getUbos').mockRejectedValue(lost);
  const associates = [marc, { ...marc, id: undefined, firstName: 'Ada' }];
  const sync = (currentUbos: Ubo[]) =>
    syncUbos({ companyId: 2, currentUbos, associates, onAdded: jest.fn(), t });
  await expect(sync([getUbo(1)])).rejects.toBe(lost);
  getUbos.mockResolvedValue({ ok: true, data: [getUbo(1), ada] } as never);
  await sync([getUbo(1), ada]);
  expect(deleteUbo).not.toHaveBeenCalled();
});
