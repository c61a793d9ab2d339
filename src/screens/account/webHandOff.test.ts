import { getLogAsPayload } from './webHandOff';

test('the payload holds the session tokens, also by their header names, and the page to open', () => {
  const secrets = { accessToken: 'a?>', client: 'c', expiry: '9', uid: 'lea@velmaro.test' };
  const read = (payload: string) => Buffer.from(payload, 'base64').toString();

  expect(read(getLogAsPayload(secrets, '/sign-up/phone/edit'))).toBe(
    '{"accessToken":"a?>","client":"c","expiry":"9","uid":"lea@velmaro.test",' +
      '"access-token":"a?>","token-type":"Bearer","redirect_url":"/sign-up/phone/edit"}',
  );
  expect(read(getLogAsPayload(null))).toBe('{"token-type":"Bearer","redirect_url":null}');
});
