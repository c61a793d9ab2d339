import type { OperatingSystem } from './system';
import { getDocumentMimeType } from './getDocumentMimeType';

function prepareOn(operatingSystem: OperatingSystem, document: object) {
  let part: unknown;
  jest.isolateModules(() => {
    jest.doMock('./system', () => ({ operatingSystem }));
    part = require('./picked-documents').prepareDocumentForUpload(document);
  });
  return part;
}

test.each([
  ['kbis.pdf', 'application/pdf'],
  ['KBIS.PDF', 'application/pdf'],
  ['recto.verso.HEIC', 'image/heic'],
  ['kbis', 'image/*'],
])('%s is sent as %s', (name, type) => {
  expect(getDocumentMimeType(name)).toBe(type);
});

test('the type that the picker gives is stronger than the name; iPhones send paths', () => {
  const document = { name: 'kbis', mimeType: 'application/pdf', uri: 'file:///tmp/kbis' };
  const part = { name: 'kbis', type: 'application/pdf' };
  expect(prepareOn('android', document)).toEqual({ ...part, uri: 'file:///tmp/kbis' });
  expect(prepareOn('ios', document)).toEqual({ ...part, uri: '/tmp/kbis' });
});
