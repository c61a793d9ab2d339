import { getNewProposalGate, getShouldRequestCompanyInfos } from './newProposalGate';

const company = { address1: '1 rue Haute', city: 'Lyon', postal_code: '69001', siret: '73282932000074' };
const customer = { role: 'customer', identity_validated: false } as const;
const unknownCarrier = { role: 'company_owner', identity_validated: false, company } as const;
const knownCarrier = { ...unknownCarrier, identity_validated: true, company: null };

test.each([
  ['a customer', customer, 'newProposal', 'reservedForPro'],
  [
    'a company without validated identity',
    unknownCarrier,
    'requestIdentityDocuments',
    'requestIdentityDocuments',
  ],
  ['a company with validated identity, whatever else is missing', knownCarrier, 'newProposal', 'newProposal'],
])('what opens when %s wants to make an offer', (_, user, onAnyRide, onReservedRide) => {
  expect(getNewProposalGate(user, { isReservedForPro: false })).toBe(onAnyRide);
  expect(getNewProposalGate(user, { isReservedForPro: true })).toBe(onReservedRide);
});

test('only companies are asked for a missing registration number or address', () => {
  expect(getShouldRequestCompanyInfos(customer)).toBe(false);
  expect(getShouldRequestCompanyInfos(unknownCarrier)).toBe(false);
  expect(getShouldRequestCompanyInfos(knownCarrier)).toBe(true);
  expect(getShouldRequestCompanyInfos({ ...unknownCarrier, company: { ...company, siret: '' } })).toBe(true);
});
