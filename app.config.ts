import type { ExpoConfig } from 'expo/config';

/** Environment variables that are built into the app, which reads them in `src/core/settings.ts`. */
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

/**
 * Pages of the web site whose links open in the Android app. Each has a screen in `getStateFromPath.ts`. Links to all
 * other pages stay in the browser, also when the app itself opens them.
 */
const LINKED_PAGES = [
  '/my-account/my-rides/all.*',
  '/my-account/my-rides/removed.*',
  '/my-account/my-rides/ride/.*',
  '/my-account/my-deliveries/ride/.*/conversations/.*',
  '/my-account/my-routes/all.*',
  '/my-account/my-routes/route/.*/rides',
  '/my-account/my-conversations.*',
  '/my-account/my-payments.*',
  '/my-account/my-profile',
  '/my-account/my-profile/informations.*',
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

// A release build without `env` would show the developer screens.
if (!isDev && !env) {
  throw new Error(
    'Set "env" (for instance env=production) for a release build, or isDev=true for a development build.',
  );
}

// Without a key, the app would store the session, bank details and addresses unencrypted. The storage library throws at
// start if the key is longer than 16 bytes.
if ((!isDev && !mmkvEncryptionKey) || Buffer.byteLength(mmkvEncryptionKey ?? '') > 16) {
  throw new Error('Set "mmkvEncryptionKey", of 16 characters at most, for a release build.');
}

/** This plugin uploads source maps after each release build, and fails the build if there is no project for them. */
const errorMonitoring: NonNullable<ExpoConfig['plugins']> = sentryProject
  ? [['@sentry/react-native/expo', { organization: sentryOrganization, project: sentryProject }]]
  : [];

/** Instruments the Android code. */
const performanceMonitoring = newRelicAndroidToken ? ['newrelic-react-native-agent'] : [];

const PHOTOS_TEXT =
  'Velmaro peut accéder à la galerie de votre téléphone pour vous permettre de télécharger plus facilement photos et documents.';
const LOCATION_TEXT =
  'Velmaro peut accéder à la localisation de votre téléphone pour améliorer les offres disponibles.';

/** Data that the app sends to the marketplace and its services, by Apple's names. "OtherDataTypes": dates of birth. */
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
  // The status bar, dialogs and the keyboard take their look from these two settings.
  userInterfaceStyle: 'light',
  primaryColor: '#0069D8',
  updates: {
    url: updatesUrl,
    enabled: Boolean(updatesUrl),
    checkAutomatically: 'ON_LOAD',
    fallbackToCacheTimeout: 10_000,
    // Each deployment gets only the updates of its own channel.
    requestHeaders: env ? { 'expo-channel-name': env } : undefined,
  },
  ios: {
    bundleIdentifier: applicationId,
    buildNumber: '59',
    supportsTablet: true,
    usesIcloudStorage: true,
    // iOS reads the list of linked pages from the web site, whose saved passwords it also offers in the app.
    associatedDomains: linkDomain ? [`applinks:${linkDomain}`, `webcredentials:${linkDomain}`] : [],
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
      // For images that the user saves from a web page inside the app: without this text, iOS would end the app.
      NSPhotoLibraryAddUsageDescription:
        'Velmaro enregistre dans votre galerie les images que vous choisissez de garder.',
      NSLocationWhenInUseUsageDescription: LOCATION_TEXT,
      // The app never asks for these two permissions. The store requires their texts all the same, because packages
      // contain the code.
      NSLocationAlwaysAndWhenInUseUsageDescription: LOCATION_TEXT,
      NSMotionUsageDescription: 'Velmaro n’utilise pas les mouvements de votre téléphone.',
    },
  },
  android: {
    package: applicationId,
    versionCode: 76,
    permissions: ['WRITE_EXTERNAL_STORAGE'],
    // Development builds need this permission to show their menu and errors over the app.
    blockedPermissions: isDev ? [] : ['android.permission.SYSTEM_ALERT_WINDOW'],
    // A backup would contain the session and its encryption key.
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
        // Make the image smaller on Android, which crops it to a circle from Android 12 on.
        android: { imageWidth: 184 },
      },
    ],
    [
      'expo-notifications',
      {
        icon: './assets/notification-icon.png',
        color: '#0060dc',
        // The channel of `src/platform/push.ts`. While the app is in the background, Firebase shows notifications itself,
        // by default in a channel without banners.
        defaultChannel: 'default',
        // Apple has separate push services for development and release builds.
        mode: isDev ? 'development' : 'production',
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: PHOTOS_TEXT,
        // The app takes photos only, no videos.
        microphonePermission: false,
      },
    ],
    // Only iOS versions that the app no longer supports read this text.
    ['expo-location', { locationAlwaysPermission: false }],
    ['@rnmapbox/maps', { RNMapboxMapsImpl: 'mapbox' }],
    // iOS ends apps without scenes at launch if Xcode 27 has built them. From SDK 58 on, Expo's template has scenes.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    ...errorMonitoring,
    ...performanceMonitoring,
    './scripts/plugins/withAccentColor.js',
    './scripts/plugins/withAndroidScreens.js',
    './scripts/plugins/withOpenPages.js',
    './scripts/plugins/withGradleMemory.js',
    './scripts/plugins/withLatestLink.js',
    './scripts/plugins/withLeftToRight.js',
    './scripts/plugins/withLightMode.js',
    './scripts/plugins/withMainWindow.js',
    './scripts/plugins/withPrivateStorage.js',
    ['./scripts/plugins/withRequests.js', { isMonitored: Boolean(newRelicAndroidToken || newRelicIOSToken) }],
    './scripts/plugins/withRestoredPickers.js',
    './scripts/plugins/withSplashScreenExit.js',
    './scripts/plugins/withStoreQueries.js',
    './scripts/plugins/withWindowControls.js',
  ],
  experiments: { reactCompiler: true },
  extra: {
    ...Object.fromEntries(RUNTIME_SETTINGS.map((name) => [name, process.env[name]])),
    applicationId,
    supportEmail,
    // The environment variable `NODE_ENV` is set by the build tools.
    NODE_ENV: nodeEnv,
    eas: { projectId: easProjectId },
  },
};

export default config;
