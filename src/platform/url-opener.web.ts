import { getAddress } from './in-app-browser/index.web';
import type { CanOpenUrl, CreateUrlOpener } from './url-opener';

export const createUrlOpener: CreateUrlOpener = (site) => async (url) => {
  window.open(getAddress(url, site), '_blank', 'noopener');
};

/** Guesses by the scheme whether a URL can be opened, because browsers do not tell. Links to the app stores cannot. */
export const canOpenUrl: CanOpenUrl = async (url) => /^(https?|mailto|tel|sms|maps):/.test(url);
