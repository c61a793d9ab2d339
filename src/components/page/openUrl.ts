import { ENVIRONMENT_VARIABLES, ROOT_URL, STORE_DEEP_LINK, STORE_URL } from '@/core/settings';
import { canOpenUrl, createUrlOpener } from '@/platform/url-opener';
import { getDirectionsLink } from '@/platform/systemLinks';

/** Opens a URL outside the app: a web page in the browser, a phone number, a mail address or another app. */
export const openUrl = createUrlOpener({ webRoot: ROOT_URL, apiUrl: ENVIRONMENT_VARIABLES.apiUrl });

/** Opens directions between two addresses in the system's map application; rejects if there is none. */
export async function openDirections(places: { from: string; to: string }): Promise<void> {
  const link = getDirectionsLink(places);
  if (!(await canOpenUrl(link))) throw new Error('There is no map application.');
  await openUrl(link);
}

/** Opens the app's reviews in its store. If that fails, nothing happens. */
export async function requestStoreReview(): Promise<void> {
  const hasStoreApp = await canOpenUrl(STORE_DEEP_LINK).catch(() => false);
  openUrl(hasStoreApp ? STORE_DEEP_LINK : STORE_URL).catch(() => {});
}
