import { resolveSettings } from './resolveSettings';

const development = { apiUrl: 'http://sandbox', linkDomain: '' };

test.each([
  ['a release build ignores the development table', [{ apiUrl: 'https://api' }], 'https://api', false],
  ['a development build prefers it', [{ apiUrl: 'https://api', isDev: true }], 'http://sandbox', true],
  [
    'an empty value falls through to the next source',
    [{ apiUrl: '' }, { apiUrl: 'https://update' }],
    'https://update',
    false,
  ],
  [
    'the process environment alone can make it a development build',
    [{}, {}, { isDev: '1' }],
    'http://sandbox',
    true,
  ],
  ['a flag stored as the text "false" counts as set', [{ isDev: 'false' }], 'http://sandbox', true],
  ['nothing anywhere is an empty text', [{}], '', false],
])('%s', (_, sources, apiUrl, isDev) => {
  expect(resolveSettings(['apiUrl', 'isDev'], sources, development)).toEqual({ apiUrl, isDev });
});

test('a key that the development table holds empty comes from the build', () => {
  const settings = resolveSettings(['linkDomain'], [{ linkDomain: 'velmaro.fr', isDev: true }], development);
  expect(settings.linkDomain).toBe('velmaro.fr');
});
