import { configuration } from '@/platform/configuration';
import { resolveSettings } from './resolveSettings';

export const EnvironmentVariables = {
  LinkDomain: 'linkDomain',
  IsDev: 'isDev',
  ApiUrl: 'apiUrl',
  CableUrl: 'cableUrl',
  ElasticSearchUrl: 'elasticSearchUrl',
  HasAndroidGoogleServicesFile: 'hasAndroidGoogleServicesFile',
  CloudinaryName: 'cloudinaryName',
  MapboxApiUrl: 'mapboxApiUrl',
  MapboxToken: 'mapboxToken',
  MangoPayBaseUrl: 'mangoPayBaseUrl',
  MangoPayClientId: 'mangoPayClientId',
  NodeEnv: 'NODE_ENV',
  SentryDsn: 'sentryDsn',
  Env: 'env',
  NewRelicIOSToken: 'newRelicIOSToken',
  NewRelicAndroidToken: 'newRelicAndroidToken',
  MMKVEncryptionKey: 'mmkvEncryptionKey',
  AnalyticsKey: 'analyticsKey',
} as const;

/** The settings of this build, fixed for the life of the process. */
export const ENVIRONMENT_VARIABLES = resolveSettings(Object.values(EnvironmentVariables), [
  configuration.settings,
  configuration.updateSettings,
  process.env,
]);

/** Root of the marketplace's web site, without a slash at its end. */
export const ROOT_URL = `https://${ENVIRONMENT_VARIABLES.linkDomain}`;
