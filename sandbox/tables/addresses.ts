/** The app's web root in development: system messages, return addresses and shared links begin with it. */
export const WEB_ROOT = 'https://velmaro.localhost';

/** The scheme that brings a phone's browser back to the app. */
export const APP_SCHEME = 'velmaro://';
