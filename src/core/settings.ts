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

/** The settings of this build, read once at start. */
export const ENVIRONMENT_VARIABLES = resolveSettings(Object.values(EnvironmentVariables), [
  configuration.settings,
  configuration.updateSettings,
  process.env,
]);

/** Root URL of the marketplace's server, without a slash at the end. The REST API is at "/api/v1" below it. */
export const SERVER_URL = ENVIRONMENT_VARIABLES.apiUrl.replace(/\/api\/v1\/?$/, '');

/** Root URL of the marketplace's web site, without a slash at the end. Links that begin with it open in the app. */
export const ROOT_URL = `https://${ENVIRONMENT_VARIABLES.linkDomain}`;

/** Root URL of the site with the contact, legal and insurance pages, without a slash at the end. */
export const PUBLIC_SITE_URL = ENVIRONMENT_VARIABLES.publicSiteUrl.replace(/\/$/, '') || ROOT_URL;

/** First page of the help centre. Screens hide their links to it if this is empty. */
export const HELP_CENTRE_URL = ENVIRONMENT_VARIABLES.helpCentreUrl;

/** Page on which professional carriers book a meeting with the team. Screens hide the button if this is empty. */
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

/** The app's page in the App Store or on Google Play. */
export const STORE_PAGE = STORE_LINKS.page;

/** The app's reviews: a link for the store app, and a web page for phones without it. */
export const STORE_DEEP_LINK = STORE_LINKS.reviewsInStoreApp;
export const STORE_URL = STORE_LINKS.reviews;
