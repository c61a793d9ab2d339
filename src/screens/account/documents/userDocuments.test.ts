import type { DocumentState } from '@/api/enumerations/documents';
import {
  getCanFillValues,
  getCanUserHaveUbos,
  getDeniedReason,
  getIsDocumentSubmitted,
  getLatestDocument,
} from './userDocuments';

test('the latest document has the highest id of its type; the list is not sorted in place', () => {
  const documents = [
    { id: 9, mangopay_type: 'IDENTITY_PROOF' },
    { id: 15, mangopay_type: 'IDENTITY_PROOF' },
    { id: 20, mangopay_type: 'PRO_INSURANCE' },
    { id: 12, mangopay_type: 'IDENTITY_PROOF' },
  ] as const;
  const given = [...documents];
  expect(getLatestDocument({ documents: given, type: 'IDENTITY_PROOF' })?.id).toBe(15);
  expect(given).toEqual(documents);
  expect(getLatestDocument({ documents: given, type: 'DRIVING_LICENCE' })).toBeUndefined();
  expect(getLatestDocument({ documents: undefined, type: 'DRIVING_LICENCE' })).toBeUndefined();
});

test.each([
  ['new', true, false],
  ['created', true, false],
  ['asked', true, false],
  ['succeeded', true, false],
  ['failed', false, true],
  ['expired', false, true],
  ['invalidated', false, true],
  ['archived', false, false],
  [undefined, false, true],
])('a document that is %s: submitted %s, replaceable %s', (state, isSubmitted, isReplaceable) => {
  const document = state ? { state: state as DocumentState } : undefined;
  expect([getIsDocumentSubmitted(document), getCanFillValues(document)]).toEqual([
    isSubmitted,
    isReplaceable,
  ]);
});

test.each([
  ['DOCUMENT_UNREADABLE', 'unreadable'],
  ['unreadable', 'unreadable'],
  [null, undefined],
])('the refusal reason %s becomes %s', (deny_reason, reason) => {
  expect(getDeniedReason({ deny_reason })).toBe(reason);
});

test.each([
  [{ company_id: null }, false],
  [{ company_id: 3, company: { legal_status: 'soletrader' } }, false],
  [{ company_id: 3, company: { legal_status: 'business' } }, true],
  [{ company_id: 3 }, true],
] as const)('%j may have beneficial owners: %s', (user, canHaveUbos) => {
  expect(getCanUserHaveUbos(user)).toBe(canHaveUbos);
});
