import { ENVIRONMENT_VARIABLES, ROOT_URL } from '@/core/settings';
import { createUrlOpener } from '@/platform/url-opener';

/** Leaves the app: for web pages outside the in-app browser, phone numbers, mail addresses and other apps. */
export const openUrl = createUrlOpener({ webRoot: ROOT_URL, apiUrl: ENVIRONMENT_VARIABLES.apiUrl });
