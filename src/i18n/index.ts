import i18next, { type LanguageDetectorModule } from 'i18next';
import { device } from '@/platform/device';
import { authentication } from './fr/authentication';
import { commons } from './fr/commons';
import { form } from './fr/form';
import { updates } from './fr/updates';
import { DEFAULT_LANGUAGE, SUPPORTED_LANGUAGES } from './languages';
import { NAMESPACES } from './namespaces';

/** What the first screens need; `signedInTexts.ts` adds the other tables. */
export const TRANSLATIONS = { fr: { commons, authentication, form, updates } };

export const LOCALE_DETECTOR: Readonly<LanguageDetectorModule> = {
  type: 'languageDetector',
  detect() {
    const language = device.locale.split('-')[0];
    return SUPPORTED_LANGUAGES.find((supported) => supported === language) ?? DEFAULT_LANGUAGE;
  },
  init() {},
  cacheUserLanguage() {},
};

void i18next.use(LOCALE_DETECTOR).init({
  resources: TRANSLATIONS,
  ns: NAMESPACES,
  fallbackLng: DEFAULT_LANGUAGE,
  supportedLngs: SUPPORTED_LANGUAGES,
  initAsync: false,
  showSupportNotice: false,
});

export default i18next;
