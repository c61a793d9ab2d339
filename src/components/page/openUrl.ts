import { ENVIRONMENT_VARIABLES, ROOT_URL, STORE_DEEP_LINK, STORE_URL } from '@/core/settings';
import { canOpenUrl, createUrlOpener } from '@/platform/url-opener';
import { getDirectionsLink } from '@/platform/systemLinks';

/** Leaves the app: for web pages outside the in-app browser, phone numbers, mail addresses and other apps. */
export const openUrl = createUrlOpener({ webRoot: ROOT_URL, apiUrl: ENVIRONMENT_VARIABLES.apiUrl });

/** Shows the way between two addresses in the system's map application; rejects when there is none. */
export async function openDirections(places: { from: string; to: string }): Promise<void> {
  const link = getDirectionsLink(places);
  if (!(await canOpenUrl(link))) throw new Error('There is no map application.');
  await openUrl(link);
}

/** Leads to the app's reviews in its store. Nobody is told when that fails. */
export async function requestStoreReview(): Promise<void> {
  const hasStoreApp = await canOpenUrl(STORE_DEEP_LINK).catch(() => false);
  openUrl(hasStoreApp ? STORE_DEEP_LINK : STORE_URL).catch(() => {});
}
