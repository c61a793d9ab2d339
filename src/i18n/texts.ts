import { device } from '@/platform/device';
import { authentication } from './fr/authentication';
import { commons } from './fr/commons';
import { form } from './fr/form';
import { updates } from './fr/updates';
import { DEFAULT_LANGUAGE, SUPPORTED_LANGUAGES, type Language } from './languages';
import type { Namespace } from './namespaces';

type Tables = Partial<Record<Namespace, object>>;

/** The tables by language. The first screens need these; `signedInTexts.ts` adds the others. */
export const TRANSLATIONS: Record<Language, Tables> = {
  fr: { commons, authentication, form, updates },
};

/** The language of a device's locale ("fr-FR"), or the default language if the app does not support that one. */
export function detectLanguage(locale: string): Language {
  const language = locale.split('-')[0];
  return SUPPORTED_LANGUAGES.find((supported) => supported === language) ?? DEFAULT_LANGUAGE;
}

const currentTables = TRANSLATIONS[detectLanguage(device.locale)];

/** The content of a table at a path: a text, a list, a group of texts, or undefined. */
export function readTable(namespace: Namespace, path: string): unknown {
  return path
    .split('.')
    .reduce<unknown>(
      (node, name) =>
        typeof node === 'object' && node !== null && Object.hasOwn(node, name)
          ? (node as Record<string, unknown>)[name]
          : undefined,
      currentTables[namespace],
    );
}
