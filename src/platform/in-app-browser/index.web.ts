import { openFrame, type OpenPage } from './frame.web';
import type { AddReturnLinkListener, CreateInAppBrowser, WebSite } from './types';

const CLOSED_CHECK_INTERVAL = 300;

const returnLinkListeners = new Set<(url: string) => void>();

export const addReturnLinkListener: AddReturnLinkListener = (listener) => {
  returnLinkListeners.add(listener);
  return () => void returnLinkListeners.delete(listener);
};

/** Opens a new window or a frame over the app. Pages return to the app with a message instead of a link. */
export const createInAppBrowser: CreateInAppBrowser = (site) => {
  let page: OpenPage | null = null;

  /** Resolves to the link with which the page returns to the app, or to null when the user closes it. */
  async function visit(url: string): Promise<string | null> {
    const address = getAddress(url, site);
    page = openWindow(address);
    return waitForReturn(page, new URL(address).origin);
  }

  return {
    async openBrowser(url) {
      reportReturn(await visit(url));
      return { type: 'opened' };
    },

    async openInside(url, labels) {
      const address = getAddress(url, site);
      const frame = openFrame(address, labels);
      page = frame;
      const returnLink = await waitForReturn(frame, new URL(address).origin);
      if (returnLink !== null) await frame.forgetSteps();
      frame.close();
      reportReturn(returnLink);
      return { type: 'opened' };
    },

    async openAuthSessionAsync(url, redirectUrl) {
      const returnLink = await visit(url);
      if (!returnLink?.startsWith(redirectUrl)) return { type: 'cancel' };
      page?.close();
      return { type: 'success', url: returnLink };
    },

    async dismissBrowser() {
      page?.close();
    },
  };
};

function reportReturn(returnLink: string | null) {
  if (returnLink !== null) returnLinkListeners.forEach((listener) => listener(returnLink));
}

function openWindow(address: string): OpenPage {
  const page = window.open(address, '_blank');
  if (!page) throw new Error('The browser did not open the page');
  return { window: page, isClosed: () => page.closed, close: () => page.close() };
}

/** Returns the address at which a page of the marketplace's web site opens in development: the API server serves it. */
export function getAddress(url: string, { webRoot, apiUrl }: WebSite): string {
  const isOwnPage = url === webRoot || url.startsWith(`${webRoot}/`);
  return isOwnPage ? new URL(apiUrl).origin + url.slice(webRoot.length) : url;
}

function waitForReturn(page: OpenPage, origin: string): Promise<string | null> {
  return new Promise((resolve) => {
    const finish = (returnLink: string | null) => {
      window.removeEventListener('message', handleMessage);
      clearInterval(closedCheck);
      resolve(returnLink);
    };
    const handleMessage = ({ source, origin: sender, data }: MessageEvent) => {
      if (source !== page.window || sender !== origin) return;
      if (data?.source === 'velmaro-sandbox' && typeof data.url === 'string') finish(data.url);
    };
    window.addEventListener('message', handleMessage);
    const closedCheck = setInterval(() => page.isClosed() && finish(null), CLOSED_CHECK_INTERVAL);
  });
}
