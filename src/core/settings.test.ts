import { resolveSettings } from './resolveSettings';

const development = { apiUrl: 'http://sandbox', linkDomain: '' };

test.each([
  ['a release build ignores development values', [{ apiUrl: 'https://api' }], 'https://api', false],
  [
    'a development build prefers its development value',
    [{ apiUrl: 'https://api', isDev: true }],
    'http://sandbox',
    true,
  ],
  [
    'an empty value is replaced by that of the next source',
    [{ apiUrl: '' }, { apiUrl: 'https://update' }],
    'https://update',
    false,
  ],
  [
    '`isDev` in the process environment is enough for a development build',
    [{}, {}, { isDev: '1' }],
    'http://sandbox',
    true,
  ],
  ['a flag stored as the text "false" counts as set', [{ isDev: 'false' }], 'http://sandbox', true],
  ['a setting without a value is an empty text', [{}], '', false],
])('%s', (_, sources, apiUrl, isDev) => {
  expect(resolveSettings(['apiUrl', 'isDev'], sources, development)).toEqual({ apiUrl, isDev });
});

test('a development build takes a setting from the build if its development value is empty', () => {
  const settings = resolveSettings(['linkDomain'], [{ linkDomain: 'velmaro.fr', isDev: true }], development);
  expect(settings.linkDomain).toBe('velmaro.fr');
});
