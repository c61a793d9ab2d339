import { configuration } from '@/platform/configuration';
import { operatingSystem } from '@/platform/system';

const { applicationId, appStoreId } = configuration.settings;

/** The app's page in the store of this phone. */
export const STORE_LINK = {
  android: `https://play.google.com/store/apps/details?id=${applicationId}`,
  ios: `https://apps.apple.com/fr/app/velmaro/id${appStoreId}`,
}[operatingSystem];
