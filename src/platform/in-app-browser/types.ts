import type { AuthSessionOpenOptions, WebBrowserOpenOptions } from 'expo-web-browser';

export interface BrowserResult {
  type: 'opened' | 'cancel' | 'dismiss' | 'locked';
}

/** "success" when the page led to the address that ends the session. */
export type AuthSessionResult = { type: 'success'; url: string } | BrowserResult;

export interface InAppBrowser {
  /** Resolves when the user is back in the app. */
  openBrowser(url: string, options?: WebBrowserOpenOptions): Promise<BrowserResult>;
  /** For pages that the app comes to only after waiting: a browser would not open a window for them any more. */
  openInside(url: string, labels: { close: string }): Promise<BrowserResult>;
  openAuthSessionAsync(
    url: string,
    redirectUrl: string,
    options?: AuthSessionOpenOptions,
  ): Promise<AuthSessionResult>;
  dismissBrowser(): Promise<void>;
}

/** Where the marketplace's web pages are, and the server that has them during development. */
export interface WebSite {
  webRoot: string;
  apiUrl: string;
}

export type CreateInAppBrowser = (site: WebSite) => InAppBrowser;

/** Hears the links by which pages come back to the app; returns what ends the listening. */
export type AddReturnLinkListener = (listener: (url: string) => void) => () => void;
