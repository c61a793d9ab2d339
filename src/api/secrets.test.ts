import { replaceSecretsInHeaders, transformHeadersToSecrets, transformSecretsToHeaders } from './secrets';

const secrets = { accessToken: 'a', client: 'b', expiry: 'c', uid: 'd' };
const headers = { 'Token-Type': 'Bearer', 'access-token': 'a', client: 'b', expiry: 'c', uid: 'd' };

test('secrets and headers turn into each other', () => {
  expect(transformSecretsToHeaders(secrets)).toEqual(headers);
  expect(transformHeadersToSecrets(new Headers(headers))).toEqual(secrets);
});

test('a missing secret is null and gets no header', () => {
  const incomplete = transformHeadersToSecrets(new Headers({ 'access-token': 'a', client: 'b', uid: 'd' }));
  expect(incomplete).toEqual({ ...secrets, expiry: null });
  expect(transformSecretsToHeaders(incomplete)).not.toHaveProperty('expiry');
});

test('nothing of an earlier session outlives a change of secrets, the device headers do', () => {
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
