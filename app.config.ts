import type { ExpoConfig } from 'expo/config';

/** Settings that the app reads while it runs; each is taken from the environment variable of its name. */
const RUNTIME_SETTINGS = [
  'linkDomain',
  'isDev',
  'apiUrl',
  'cableUrl',
  'elasticSearchUrl',
  'hasAndroidGoogleServicesFile',
  'cloudinaryName',
  'mapboxApiUrl',
  'mapboxToken',
  'mapStyleUrl',
  'mangoPayBaseUrl',
  'mangoPayClientId',
  'sentryDsn',
  'env',
  'newRelicIOSToken',
  'newRelicAndroidToken',
  'mmkvEncryptionKey',
  'analyticsKey',
  'bookMeetingUrl',
  'helpCentreUrl',
  'publicSiteUrl',
  'appStoreId',
];

/** The pages of the web site that phones open in the app; the others stay in the browser. */
const LINKED_PAGES = [
  '/my-account/my-rides/.*',
  '/my-account/my-deliveries/ride/.*/conversations/.*',
  '/my-account/my-routes/.*',
  '/my-account/my-conversations.*',
  '/my-account/my-payments.*',
  '/my-account/my-profile.*',
  '/ride-public/.*',
  '/ride/search.*',
  '/ride/new/environment.*',
  '/password/new.*',
  '/installments-mobile-callbacks/.*',
];

const {
  isDev,
  env,
  mmkvEncryptionKey,
  newRelicIOSToken,
  newRelicAndroidToken,
  linkDomain,
  nodeEnv,
  applicationId = 'fr.velmaro.app',
  supportEmail = 'support@velmaro.fr',
  updatesUrl,
  easProjectId,
  googleServicesFile,
  sentryOrganization,
  sentryProject,
} = process.env;

// Without its name a release build would take itself for a test deployment and show the developer screens.
if (!isDev && !env) {
  throw new Error(
    'Set "env" (for instance env=production) for a release build, or isDev=true for a development build.',
  );
}

// Without one, phones would keep the session, bank details and addresses in the clear; a longer one the storage library
// refuses at every start.
if ((!isDev && !mmkvEncryptionKey) || Buffer.byteLength(mmkvEncryptionKey ?? '') > 16) {
  throw new Error('Set "mmkvEncryptionKey", of 16 characters at most, for a release build.');
}

/** Sends the source maps of every release build to the service, which fails where the service has no project for them. */
const errorMonitoring: NonNullable<ExpoConfig['plugins']> = sentryProject
  ? [['@sentry/react-native/expo', { organization: sentryOrganization, project: sentryProject }]]
  : [];

/** Instruments the code of Android, and keeps from both systems' agents what people type. */
const performanceMonitoring: NonNullable<ExpoConfig['plugins']> = [
  ...(newRelicAndroidToken ? ['newrelic-react-native-agent'] : []),
  ...(newRelicAndroidToken || newRelicIOSToken ? ['./scripts/plugins/withPrivatePlaces.js'] : []),
];

const PHOTOS_TEXT =
  'Velmaro peut accéder à la galerie de votre téléphone pour vous permettre de télécharger plus facilement photos et documents.';
const LOCATION_TEXT =
  'Velmaro peut accéder à la localisation de votre téléphone pour améliorer les offres disponibles.';

/** Data that the app sends to the marketplace and its services, in Apple's terms. "OtherDataTypes" are dates of birth. */
const COLLECTED_DATA = {
  AppFunctionality: [
    'Name',
    'EmailAddress',
    'PhoneNumber',
    'PhysicalAddress',
    'PaymentInfo',
    'PurchaseHistory',
    'PreciseLocation',
    'SearchHistory',
    'EmailsOrTextMessages',
    'PhotosorVideos',
    'OtherUserContent',
    'OtherDataTypes',
    'UserID',
    'DeviceID',
    'CrashData',
    'PerformanceData',
    'OtherDiagnosticData',
  ],
  Analytics: ['UserID', 'SearchHistory', 'ProductInteraction'],
};

const config: ExpoConfig = {
  name: 'Velmaro',
  slug: 'velmaro',
  version: '1.54.0',
  runtimeVersion: '1.21.0',
  scheme: 'velmaro',
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  icon: './assets/icon.png',
  // All that the system draws around the app: its bars, dialogs and keyboards.
  userInterfaceStyle: 'light',
  primaryColor: '#0069D8',
  updates: {
    url: updatesUrl,
    enabled: Boolean(updatesUrl),
    checkAutomatically: 'ON_LOAD',
    fallbackToCacheTimeout: 10_000,
    // Each deployment has updates of its own.
    requestHeaders: env ? { 'expo-channel-name': env } : undefined,
  },
  ios: {
    bundleIdentifier: applicationId,
    buildNumber: '59',
    supportsTablet: true,
    usesIcloudStorage: true,
    // The web site itself tells iOS which of its pages are meant.
    associatedDomains: linkDomain ? [`applinks:${linkDomain}`] : [],
    config: { usesNonExemptEncryption: false },
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyCollectedDataTypes: [...new Set(Object.values(COLLECTED_DATA).flat())].map((type) => ({
        NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
        NSPrivacyCollectedDataTypeLinked: true,
        NSPrivacyCollectedDataTypeTracking: false,
        NSPrivacyCollectedDataTypePurposes: Object.entries(COLLECTED_DATA)
          .filter(([, types]) => types.includes(type))
          .map(([purpose]) => `NSPrivacyCollectedDataTypePurpose${purpose}`),
      })),
    },
    infoPlist: {
      CFBundleDevelopmentRegion: 'fr',
      LSApplicationQueriesSchemes: ['maps', 'comgooglemaps', 'waze', 'itms-apps'],
      MGLMapboxMetricsEnabledSettingShownInApp: 'YES',
      NSCameraUsageDescription:
        'Velmaro utilise l’appareil photo de votre téléphone pour vous permettre de télécharger plus facilement photos et documents.',
      NSPhotoLibraryUsageDescription: PHOTOS_TEXT,
      NSLocationWhenInUseUsageDescription: LOCATION_TEXT,
      // The app never asks for these two, but the store wants a text for all that the packages could ask for.
      NSLocationAlwaysAndWhenInUseUsageDescription: LOCATION_TEXT,
      NSMotionUsageDescription: 'Velmaro n’utilise pas les mouvements de votre téléphone.',
    },
  },
  android: {
    package: applicationId,
    versionCode: 76,
    permissions: ['WRITE_EXTERNAL_STORAGE'],
    // Development builds draw their menu and their errors over the app.
    blockedPermissions: isDev ? [] : ['android.permission.SYSTEM_ALERT_WINDOW'],
    // A backup would carry the session, and the key to it.
    allowBackup: false,
    intentFilters: linkDomain
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: LINKED_PAGES.map((pathPattern) => ({ scheme: 'https', host: linkDomain, pathPattern })),
          },
        ]
      : [],
    googleServicesFile,
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/adaptive-icon-monochrome.png',
      backgroundColor: '#0069D8',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png', lang: 'fr' },
  plugins: [
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        resizeMode: 'contain',
        imageWidth: 272,
        backgroundColor: '#ffffff',
        // Android 12 and later show the image inside a circle.
        android: { imageWidth: 184 },
      },
    ],
    [
      'expo-notifications',
      {
        icon: './assets/notification-icon.png',
        color: '#0060dc',
        // Apple has one service for developers' phones and one for everybody else's.
        mode: isDev ? 'development' : 'production',
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: PHOTOS_TEXT,
        // The app takes pictures, no films.
        microphonePermission: false,
      },
    ],
    // Only systems older than those that the app runs on read this text.
    ['expo-location', { locationAlwaysPermission: false }],
    ['@rnmapbox/maps', { RNMapboxMapsImpl: 'mapbox' }],
    ...errorMonitoring,
    ...performanceMonitoring,
    './scripts/plugins/withAccentColor.js',
    './scripts/plugins/withAndroidScreens.js',
    './scripts/plugins/withLatestLink.js',
    './scripts/plugins/withPrivateStorage.js',
    './scripts/plugins/withStoreQueries.js',
  ],
  experiments: { reactCompiler: true },
  extra: {
    ...Object.fromEntries(RUNTIME_SETTINGS.map((name) => [name, process.env[name]])),
    applicationId,
    supportEmail,
    // The environment variable of this name belongs to the tools.
    NODE_ENV: nodeEnv,
    eas: { projectId: easProjectId },
  },
};

export default config;
