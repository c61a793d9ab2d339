import { replaceSecretsInHeaders, transformHeadersToSecrets, transformSecretsToHeaders } from './secrets';

const secrets = { accessToken: 'a', client: 'b', expiry: 'c', uid: 'd' };
const headers = { 'Token-Type': 'Bearer', 'access-token': 'a', client: 'b', expiry: 'c', uid: 'd' };

test('converts secrets to headers and back', () => {
  expect(transformSecretsToHeaders(secrets)).toEqual(headers);
  expect(transformHeadersToSecrets(new Headers(headers))).toEqual(secrets);
});

test('a missing secret is null and gets no header', () => {
  const incomplete = transformHeadersToSecrets(new Headers({ 'access-token': 'a', client: 'b', uid: 'd' }));
  expect(incomplete).toEqual({ ...secrets, expiry: null });
  expect(transformSecretsToHeaders(incomplete)).not.toHaveProperty('expiry');
});

test('new secrets replace all headers of the earlier session and keep those of the device', () => {
  const current = { device: 'mobile', ...headers };
  expect(replaceSecretsInHeaders(current, { ...secrets, accessToken: 'new', expiry: null })).toEqual({
    device: 'mobile',
    'Token-Type': 'Bearer',
    'access-token': 'new',
    client: 'b',
    uid: 'd',
  });
  expect(replaceSecretsInHeaders(current, null)).toEqual({ device: 'mobile' });
});
