import { getAddress } from '../in-app-browser/index.web';
import type { CreateUrlOpener } from './types';

export const createUrlOpener: CreateUrlOpener = (site) => async (url) => {
  window.open(getAddress(url, site), '_blank', 'noopener');
};
