import type { AuthSessionOpenOptions, WebBrowserOpenOptions } from 'expo-web-browser';

export interface BrowserResult {
  type: 'opened' | 'cancel' | 'dismiss' | 'locked';
}

/** How the visit of a sign-in page has ended: "success" when the page has redirected to `redirectUrl`. */
export type AuthSessionResult = { type: 'success'; url: string } | BrowserResult;

export interface InAppBrowser {
  /** Opens a web page. Resolves when the user returns to the app. */
  openBrowser(url: string, options?: WebBrowserOpenOptions): Promise<BrowserResult>;
  /**
   * Opens a page that the user needs to come back to, such as the bank's, and that opens after a request. Browsers show
   * the page inside the app, because they block new windows that do not directly follow a click.
   */
  openInside(url: string, labels: { close: string }): Promise<BrowserResult>;
  openAuthSessionAsync(
    url: string,
    redirectUrl: string,
    options?: AuthSessionOpenOptions,
  ): Promise<AuthSessionResult>;
  dismissBrowser(): Promise<void>;
}

/** The root of the marketplace's web site, and the API server, which serves the site's pages in development. */
export interface WebSite {
  webRoot: string;
  apiUrl: string;
}

export type CreateInAppBrowser = (site: WebSite) => InAppBrowser;

/** Adds a listener for the links with which pages return to the app. Returns a function that removes it. */
export type AddReturnLinkListener = (listener: (url: string) => void) => () => void;
