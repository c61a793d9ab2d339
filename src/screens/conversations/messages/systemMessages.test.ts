import { ROOT_URL } from '@/core/settings';
import { getLinkTarget } from './getLinkTarget';
import { getMarkupText, readMarkup } from './readMarkup';

test('HTML is split at links, bold words and line breaks, and its entities are decoded', () => {
  const link = `${ROOT_URL}/public/42`;
  expect(
    readMarkup(`Annulé par <a href="${link}">Léa &lt;3</a>.<br>Montant&nbsp;: <strong>45 €</strong>`),
  ).toEqual([
    { text: 'Annulé par ', isStrong: false },
    { text: 'Léa ', isStrong: false, href: link },
    { text: '<', isStrong: false, href: link },
    { text: '3', isStrong: false, href: link },
    { text: '.', isStrong: false },
    { text: '\n', isStrong: false },
    { text: 'Montant', isStrong: false },
    { text: '\u00a0', isStrong: false },
    { text: ': ', isStrong: false },
    { text: '45 €', isStrong: true },
  ]);
});

test.each([
  ['<p>Un</p> <p>deux</p>', 'Un\ndeux'],
  ['<p>Un</p>deux', 'Un\ndeux'],
  ['Un<div><h3>deux</h3></div><a href="/">trois</a>', 'Un\ndeux\ntrois'],
  ['<p>Un<br></p><ul><li>deux</li></ul><br>trois', 'Un\ndeux\n\ntrois'],
])('the blocks of %s get lines of their own', (html, text) => {
  expect(
    readMarkup(html)
      .map((stretch) => stretch.text)
      .join(''),
  ).toBe(text);
});

test.each([
  ['<p>Un</p><p>deux</p>', 'Un deux'],
  ['<img src=x onerror="alert(1)">Bonjour<script>alert(1)</script>', 'Bonjour'],
  ['<a href="https://example.org">Le <b>site</b></a> &amp; plus', 'Le site & plus'],
  ['Prix < 50 € <b>ferme', 'Prix < 50 € ferme'],
  ['', ''],
])('%s in one line is "%s"', (html, text) => {
  expect(getMarkupText(html)).toBe(text);
});

test.each([
  ['/my-account/my-transactions', { screen: 'Transactions' }],
  ['/public/42', { screen: 'PublicUserProfile', userId: 42 }],
  ['/public/', undefined],
  ['/my-account/my-rides/ride/demenagement-paris-lyon-1234/', { screen: 'Ride', rideId: 1234 }],
  ['/my-account/my-rides/ride/sans-numero', undefined],
  ['/aide', { url: `${ROOT_URL}/aide` }],
])("a link to %s on the marketplace's web site opens %o", (path, target) => {
  expect(getLinkTarget(ROOT_URL + path)).toEqual(target);
});

test.each([
  ['https://example.org/public/42', true],
  [`${ROOT_URL}.example.org/my-account/my-transactions`, true],
  ['mailto:aide@example.org', true],
  ['tel:0612345678', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)//https://example.org', false],
  ['file:///etc/passwd', false],
  ['/public/42', false],
])('whether %s is opened outside the app: %s', (href, isOpened) => {
  expect(getLinkTarget(href)).toEqual(isOpened ? { url: href } : undefined);
});
