import { ErrorMonitoring } from '@/core/errorMonitoring';
import { setLaterParts } from '@/core/loadLaterParts';
import { log } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { onMissingText } from '@/i18n/translate';
import { prepareBackButton } from '@/platform/back-button';
import { configuration } from '@/platform/configuration';
import { performanceAgent } from '@/platform/performance';
import { keepSplashScreen } from '@/platform/splash-screen';
import { LogBox } from 'react-native';
import { prepareLoader } from './loader/prepareLoader';

/** Warnings of libraries that developers of the app cannot fix. */
const SILENCED_WARNINGS = [
  'Setting a timer',
  'You seem to update props of the "TRenderEngineProvider"',
  'Non-serializable values were found in the navigation state',
  'ViewPropTypes will be removed',
  'Using cluster_id is deprecated',
  'dynamicSnapPoints',
];

/** Prepares the app. Call this once, before the first render. */
export function start(): void {
  setLaterParts(() => import('./laterParts'));
  prepareLoader();
  prepareBackButton();
  const { isDev, newRelicIOSToken, newRelicAndroidToken } = ENVIRONMENT_VARIABLES;
  if (!isDev) {
    log('NewRelic', 'Initializing...');
    performanceAgent.start({
      tokens: { ios: newRelicIOSToken, android: newRelicAndroidToken },
      appVersion: configuration.version ?? '',
    });
  }

  ErrorMonitoring.init();
  // The logo animation takes over from the splash screen and hides it.
  keepSplashScreen().catch(ErrorMonitoring.exception);
  if (isDev) {
    LogBox.ignoreLogs(SILENCED_WARNINGS);
    onMissingText((path) => log('i18n', `No table holds ${path}.`));
  }
}
