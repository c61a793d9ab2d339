import { getAddress } from './index.web';

const site = { webRoot: 'https://velmaro.localhost', apiUrl: 'http://localhost:4010/api/v1' };

test.each([
  ['https://velmaro.localhost', 'http://localhost:4010'],
  ['https://velmaro.localhost/cgu?a=1', 'http://localhost:4010/cgu?a=1'],
  ['https://velmaro.localhost.example/cgu', 'https://velmaro.localhost.example/cgu'],
  ['https://example.com/https://velmaro.localhost/', 'https://example.com/https://velmaro.localhost/'],
])('in development, %s opens %s', (url, address) => {
  expect(getAddress(url, site)).toBe(address);
});
