import { registerCard } from './index';

const PROVIDER = { baseUrl: 'https://provider.test', clientId: 'velmaro' };
const PERMIT = {
  Id: '12',
  AccessKey: 'key',
  PreregistrationData: 'data',
  CardRegistrationURL: 'https://vault.test/token',
};
const CARD = {
  cardNumber: '4970105191923460',
  cardExpirationDate: '1299',
  cardVerificationNumber: '123',
  cardType: 'CB_VISA_MASTERCARD',
} as const;

/** Answers the requests of the provider's kit in this order, and returns what was sent. */
function answerWith(...answers: string[]) {
  const requests: string[] = [];
  class Request {
    withCredentials = false;
    readyState = 0;
    status = 0;
    responseText = '';
    url = '';
    onreadystatechange?: () => void;
    open(_method: string, url: string) {
      this.url = url;
    }
    setRequestHeader() {}
    send(body: string) {
      requests.push(`${this.url} ${body}`);
      Object.assign(this, { readyState: 4, status: 200, responseText: answers.shift() });
      this.onreadystatechange?.();
    }
  }
  // The kit looks for these globals, which phones have.
  Object.assign(globalThis, { XMLHttpRequest: Request, navigator: { product: 'ReactNative' } });
  return requests;
}

test('the card is sent to the card vault only, and the resulting token to the provider', async () => {
  const registered = {
    Id: '12',
    RegistrationData: 'data=token',
    ResultMessage: 'Success',
    ResultCode: '000000',
  };
  const requests = answerWith('data=token', JSON.stringify(registered));
  expect(await registerCard(PROVIDER, PERMIT, CARD)).toEqual({ Id: '12', RegistrationData: 'data=token' });
  expect(requests).toEqual([
    'https://vault.test/token data=data&accessKeyRef=key&cardNumber=4970105191923460&cardExpirationDate=1299&cardCvx=123',
    'https://provider.test/v2.01/velmaro/CardRegistrations/12 Id=12&RegistrationData=data%3Dtoken',
  ]);
});

test.each([
  [{ cardNumber: '4970105191923461' }, 'CARD_NUMBER_FORMAT_ERROR'],
  [{ cardExpirationDate: '0120' }, 'PAST_EXPIRY_DATE_ERROR'],
  [{ cardVerificationNumber: '12' }, 'CVV_FORMAT_ERROR'],
])('a card with %j is refused without any request', async (changes, code) => {
  const requests = answerWith();
  await expect(registerCard(PROVIDER, PERMIT, { ...CARD, ...changes })).rejects.toMatchObject({ code });
  expect(requests).toEqual([]);
});
