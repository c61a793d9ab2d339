import { getSecretsFromReturnLink, getStartPage } from './socialSignIn';

test('the URL of the start page contains the return link and the headers of the app', () => {
  expect(getStartPage('/auth/google_oauth2')).toMatch(
    /\/auth\/google_oauth2\?auth_origin_url=velmaro%3A%2F%2F&device=mobile&.*mobile-os=android$/,
  );
});

test('the session tokens are read from the return link', () => {
  const link =
    'velmaro://?auth_token=a%2Bb&client_id=c&uid=1&uid=sophie%40velmaro.test&expiry=9&other=x#expiry=8';
  expect(getSecretsFromReturnLink(link)).toEqual({
    accessToken: 'a+b',
    client: 'c',
    uid: 'sophie@velmaro.test',
    expiry: '9',
  });
});

test.each(['auth_token', 'client_id', 'uid', 'expiry'])(
  'a return link without %s throws an error',
  (name) => {
    const link = 'velmaro://?auth_token=a&client_id=c&uid=u&expiry=9'.replace(new RegExp(`${name}=.`), '');
    expect(() => getSecretsFromReturnLink(link)).toThrow();
  },
);
