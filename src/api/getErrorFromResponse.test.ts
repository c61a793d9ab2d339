import { getTranslate } from '@/i18n/translate';
import { getErrorFromResponse, getErrorMessage, ShownError } from './getErrorFromResponse';
import type { ApiResponse } from './transport/types';

// The translate function of a screen, whose namespace and key prefix must not affect the message.
const translate = getTranslate('authentication', 'signIn.form');
const answer = (status: number, data: object, url = 'https://server/path') =>
  ({ ok: status < 300, status, url, data }) as ApiResponse;

test.each([
  [
    'a throttled request has its own message, whatever its body contains',
    answer(429, { error: 'x' }),
    'Veuillez réessayer dans quelques secondes.',
  ],
  ['the error in the body is the message', answer(500, { error: 'Boom' }), 'Boom'],
  ['an empty error becomes the generic message', answer(403, { error: '' }), "Une erreur s'est produite 😕"],
  ['of several errors, the first is the message', answer(422, { errors: ['A', 'B'] }), 'A'],
  [
    'errors of fields become the generic message',
    answer(422, { errors: { email: ['taken'] } }),
    "Une erreur s'est produite 😕",
  ],
  [
    'errors that are not texts become the generic message',
    answer(500, { errors: [{ field: 'x' }] }),
    "Une erreur s'est produite 😕",
  ],
  [
    'a 404 names the address without its query',
    answer(404, { error: 'x' }, 'https://server/checkers/phone?phone=%2B33600000001'),
    '404 not found when hitting https://server/checkers/phone',
  ],
])('%s', (_, response, message) => {
  expect(getErrorFromResponse(response, translate)?.message).toBe(message);
});

test('without a translate function the message is English; a successful response gives no error', () => {
  expect(getErrorFromResponse(answer(500, {}))?.message).toBe('An error occurred');
  expect(getErrorFromResponse(answer(429, {}))?.message).toBe('An error occurred');
  expect(getErrorFromResponse(answer(200, { error: 'x' }))).toBeUndefined();
});

test.each([
  ['a refusal', getErrorFromResponse(answer(422, { error: 'Trop tard.' })), 'Trop tard.'],
  ['an error that is written for the user', new ShownError('Trop tard.'), 'Trop tard.'],
  ['a fault of the app', new Error('Unexpected form state'), "Une erreur s'est produite 😕"],
  [
    'a fault of the server',
    getErrorFromResponse(answer(500, { error: 'Internal Server Error' })),
    "Une erreur s'est produite 😕",
  ],
  [
    'a refusal read without a translator',
    getErrorFromResponse(answer(500, {})),
    "Une erreur s'est produite 😕",
  ],
])('the message shown for %s', (_, error, message) => {
  expect(getErrorMessage(error!, translate)).toBe(message);
});
