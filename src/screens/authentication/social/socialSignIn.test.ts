import { getSecretsFromReturnLink, getStartPage } from './socialSignIn';

test('the start page knows where to return to and which app asks', () => {
  expect(getStartPage('/auth/google_oauth2')).toMatch(
    /\/auth\/google_oauth2\?auth_origin_url=velmaro%3A%2F%2F&device=mobile&.*mobile-os=android$/,
  );
});

test.each([
  [
    'velmaro://?auth_token=a%2Bb&client_id=c&uid=sophie%40velmaro.test&expiry=9&other=x',
    { accessToken: 'a+b', client: 'c', uid: 'sophie@velmaro.test', expiry: '9' },
  ],
  ['velmaro://?uid=1&uid=2&expiry=9#uid=3', { accessToken: null, client: null, uid: '2', expiry: '9' }],
])('reads the session from %s', (link, secrets) => {
  expect(getSecretsFromReturnLink(link)).toEqual(secrets);
});
