import { configuration } from '@/platform/configuration';
import { operatingSystem } from '@/platform/system';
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
  MapStyleUrl: 'mapStyleUrl',
  MangoPayBaseUrl: 'mangoPayBaseUrl',
  MangoPayClientId: 'mangoPayClientId',
  NodeEnv: 'NODE_ENV',
  SentryDsn: 'sentryDsn',
  Env: 'env',
  NewRelicIOSToken: 'newRelicIOSToken',
  NewRelicAndroidToken: 'newRelicAndroidToken',
  MMKVEncryptionKey: 'mmkvEncryptionKey',
  AnalyticsKey: 'analyticsKey',
  BookMeetingUrl: 'bookMeetingUrl',
  HelpCentreUrl: 'helpCentreUrl',
  PublicSiteUrl: 'publicSiteUrl',
} as const;

/** The settings of this build, fixed for the life of the process. */
export const ENVIRONMENT_VARIABLES = resolveSettings(Object.values(EnvironmentVariables), [
  configuration.settings,
  configuration.updateSettings,
  process.env,
]);

/** The marketplace's server, whose REST interface lies beneath; without a slash at its end. */
export const SERVER_URL = ENVIRONMENT_VARIABLES.apiUrl.replace(/\/api\/v1\/?$/, '');

/** Root of the marketplace's web site, without a slash at its end. */
export const ROOT_URL = `https://${ENVIRONMENT_VARIABLES.linkDomain}`;

/** Root of the site with the contact, legal and insurance pages, without a slash at its end. */
export const PUBLIC_SITE_URL = ENVIRONMENT_VARIABLES.publicSiteUrl.replace(/\/$/, '') || ROOT_URL;

/** Screens hide their links to the help centre while this is empty. */
export const HELP_CENTRE_URL = ENVIRONMENT_VARIABLES.helpCentreUrl;

/** Where professional carriers book a meeting with the team. Screens hide the button for it while this is empty. */
export const BOOK_MEETING_URL = ENVIRONMENT_VARIABLES.bookMeetingUrl;

const { applicationId, appStoreId } = configuration.settings;
const APP_STORE_PAGE = `apps.apple.com/fr/app/velmaro/id${appStoreId}`;

const STORE_LINKS = {
  android: {
    page: `https://play.google.com/store/apps/details?id=${applicationId}`,
    reviewsInStoreApp: `market://details?id=${applicationId}&showAllReviews=true`,
    reviews: `https://play.google.com/store/apps/details?id=${applicationId}&showAllReviews=true`,
  },
  ios: {
    page: `https://${APP_STORE_PAGE}`,
    reviewsInStoreApp: `itms-apps://${APP_STORE_PAGE}?action=write-review`,
    reviews: `https://${APP_STORE_PAGE}?action=write-review`,
  },
}[operatingSystem];

/** The app's page in the store of this phone. */
export const STORE_PAGE = STORE_LINKS.page;

/** Its reviews: in the store's own app, and on the web where that is missing. */
export const STORE_DEEP_LINK = STORE_LINKS.reviewsInStoreApp;
export const STORE_URL = STORE_LINKS.reviews;
