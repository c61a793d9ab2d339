import { getAddress } from './in-app-browser/index.web';
import type { CanOpenUrl, CreateUrlOpener } from './url-opener';

export const createUrlOpener: CreateUrlOpener = (site) => async (url) => {
  window.open(getAddress(url, site), '_blank', 'noopener');
};

/** Browsers do not report this, so the answer is a list of common schemes, without those of the stores. */
export const canOpenUrl: CanOpenUrl = async (url) => /^(https?|mailto|tel|sms|maps):/.test(url);
