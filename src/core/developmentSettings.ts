/** Settings of development builds, which use the sandbox server on this machine. */
export const ENV_DEV = {
  linkDomain: 'velmaro.localhost',
  isDev: true,
  apiUrl: 'http://localhost:4010/api/v1',
  cableUrl: 'ws://localhost:4010/cable',
  elasticSearchUrl: 'http://localhost:4010/search',
  cloudinaryName: 'sandbox',
  mapboxApiUrl: 'http://localhost:4010',
  mapboxToken: 'sandbox',
  mangoPayBaseUrl: 'http://localhost:4010/provider',
  mangoPayClientId: 'sandbox',
  bookMeetingUrl: 'https://velmaro.localhost/contact',
  helpCentreUrl: 'https://velmaro.localhost/aide',
  NODE_ENV: 'test',
  env: 'development',
};
