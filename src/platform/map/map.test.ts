import { createRequestTransform } from './hostedAddresses';
import { toSdkStyle, withHostedLetters } from './toSdkStyle';

test('in browsers, "mapbox://" addresses become URLs, and only the map service gets the token', () => {
  const transform = createRequestTransform({ apiUrl: 'https://maps.test', token: 'a&b' });
  const cases = [
    ['mapbox://styles/velmaro/abc', 'https://maps.test/styles/v1/velmaro/abc?access_token=a%26b'],
    [
      'mapbox://sprites/velmaro/abc@2x.png',
      'https://maps.test/styles/v1/velmaro/abc/sprite@2x.png?access_token=a%26b',
    ],
    [
      'mapbox://fonts/velmaro/Open Sans/0-255.pbf',
      'https://maps.test/fonts/v1/velmaro/Open Sans/0-255.pbf?access_token=a%26b',
    ],
    [
      'mapbox://mapbox.streets,mapbox.terrain',
      'https://maps.test/v4/mapbox.streets,mapbox.terrain.json?access_token=a%26b',
    ],
    ['https://maps.test/v4/1.pbf?sku=1', 'https://maps.test/v4/1.pbf?sku=1&access_token=a%26b'],
    ['https://maps.test.elsewhere.test/1.pbf', 'https://maps.test.elsewhere.test/1.pbf'],
  ];
  for (const [address = '', url] of cases) expect(transform(address)).toEqual({ url });
});

test('on phones, a layer has the property names of the native library', () => {
  const style = toSdkStyle({
    id: 'pins',
    type: 'symbol',
    layout: { 'icon-image': ['get', 'icon'], 'icon-allow-overlap': true },
    paint: { 'text-color': 'red' },
  });
  expect(style).toEqual({ iconImage: ['get', 'icon'], iconAllowOverlap: true, textColor: 'red' });
});

test('on phones, a style without fonts gets the font URL and the default font of the service', () => {
  const style = withHostedLetters(
    {
      version: 8,
      sources: {},
      layers: [
        { id: 'towns', type: 'symbol', source: 'map', layout: { 'text-field': 'a', 'text-font': ['Own'] } },
      ],
    },
    { apiUrl: 'https://maps.test', token: 'a&b' },
  );
  expect(JSON.parse(JSON.stringify(style))).toEqual({
    version: 8,
    glyphs: 'https://maps.test/fonts/v1/mapbox/{fontstack}/{range}.pbf?access_token=a%26b',
    sources: {},
    layers: [{ id: 'towns', type: 'symbol', source: 'map', layout: { 'text-field': 'a' } }],
  });
});
