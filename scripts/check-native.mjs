/**
 * `npm run check:native` generates both native projects in a temporary folder and checks that every plugin and setting
 * has reached them.
 */
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { prepare, ROOT, run } from './setup.mjs';

/** The settings of a release build that uses every service. */
const SETTINGS = {
  isDev: '',
  applicationId: 'fr.velmaro.app',
  linkDomain: 'velmaro.example',
  env: 'check',
  mmkvEncryptionKey: 'check',
  updatesUrl: 'https://updates.example',
  newRelicIOSToken: 'check',
  newRelicAndroidToken: 'check',
};

/** What the generated files must contain, and what they must not. */
const RULES = {
  'android/app/src/main/AndroidManifest.xml': {
    holds: [
      'android:allowBackup="false"',
      'android:supportsRtl="false"',
      'tools:replace="android:supportsRtl"',
      'android:dataExtractionRules="@xml/data_extraction_rules"',
      'android.permission.SYSTEM_ALERT_WINDOW" tools:node="remove"',
      'android:largestWidthLimitDp="600"',
      'android:scheme="market"',
      'default_notification_channel_id" android:value="default"',
      'android:pathPattern="/my-account/my-profile"',
      '{&quot;expo-channel-name&quot;:&quot;check&quot;}',
    ],
  },
  'android/app/src/main/java/fr/velmaro/app/MainActivity.kt': {
    holds: [
      'setIntent(intent)',
      'if (savedInstanceState != null || isFromRecentApps)',
      'clearOnExitAnimationListener()',
      'onHostDestroy(this)',
      'FLAG_ACTIVITY_CLEAR_TASK',
      'BrowserProxyActivity.instance.get()',
    ],
  },
  'android/app/src/main/java/fr/velmaro/app/MainApplication.kt': {
    holds: ['MODE_NIGHT_NO', 'isOneShot() = true', '"mapbox.places/"'],
  },
  'android/app/src/main/res/values/colors.xml': { holds: ['name="colorPrimary">#0069D8<'] },
  'android/app/src/main/res/values/strings.xml': {
    holds: ['user_interface_style" translatable="false">light<'],
  },
  'android/app/src/main/res/values/styles.xml': { holds: ['name="colorAccent">@color/colorPrimary<'] },
  'android/app/src/main/res/xml/data_extraction_rules.xml': {
    holds: ['<device-transfer>\n    <exclude domain="root"'],
  },
  'android/gradle.properties': { holds: ['org.gradle.jvmargs=-Xmx4096m -XX:MaxMetaspaceSize=1536m'] },
  'ios/Velmaro/AppDelegate.swift': {
    holds: [
      'isExcludedFromBackup = true',
      'setURLRegexRules:',
      'ExpoReactNativeFactoryProvider',
      'imp_implementationWithBlock(findWindow)',
      'preferredWindowingControlStyleForScene:',
    ],
  },
  'ios/Velmaro/Info.plist': {
    holds: [
      '<key>UIApplicationSceneManifest</key>',
      '<key>UIViewControllerBasedStatusBarAppearance</key>\n    <false/>',
    ],
    // The start of the packages' own permission texts, which are in English.
    lacks: ['Allow $(PRODUCT_NAME)'],
  },
  'ios/Velmaro/Velmaro.entitlements': { holds: ['webcredentials:velmaro.example'] },
  'ios/Velmaro/PrivacyInfo.xcprivacy': { holds: ['NSPrivacyCollectedDataTypePreciseLocation'] },
  'ios/Velmaro/Supporting/Expo.plist': {
    holds: ['<key>expo-channel-name</key>\n      <string>check</string>'],
  },
};

prepare();
const copy = mkdtempSync(join(tmpdir(), 'velmaro-native-'));
try {
  for (const name of ['package.json', 'app.config.ts', 'assets', 'scripts']) {
    cpSync(join(ROOT, name), join(copy, name), { recursive: true });
  }
  symlinkSync(join(ROOT, 'node_modules'), join(copy, 'node_modules'));
  const template = 'expo-template-bare-minimum@57';
  run('npx', ['expo', 'prebuild', '--no-install', '--template', template], {
    cwd: copy,
    env: { CI: '1', ...SETTINGS },
  });
  for (const [file, { holds, lacks = [] }] of Object.entries(RULES)) {
    const content = readFileSync(join(copy, file), 'utf8');
    const missing = holds.find((text) => !content.includes(text));
    if (missing) throw new Error(`${file} lacks ${missing}`);
    const unwanted = lacks.find((text) => content.includes(text));
    if (unwanted) throw new Error(`${file} holds ${unwanted}`);
  }
} finally {
  rmSync(copy, { recursive: true, force: true });
}
