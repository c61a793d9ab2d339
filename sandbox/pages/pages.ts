import type { Answer, Exchange, HttpRoute } from '../http/exchange';
import { answerGuide, answerHome } from './home';
import { html, pageAnswer } from './layout';
import { lettersRoute } from './letters';
import { objectPictureRoute } from './object-pictures';
import { createPictureRoutes } from './pictures';
import { createProviderRoutes } from './provider';
import { createRidePages } from './rides';
import { createSiteRoutes } from './site';
import { createSocialSignInRoutes } from './social-sign-in';
import type { MarketplaceOfApps } from './way-back';
import { createHandOffRoutes } from './web-hand-off';

/** Paths of the server itself: an unknown one is answered with 404, not with a page or the app. */
const SERVER_PATH = /^\/(cable$|(api|search|geocoding|fonts|images|files|provider|sandbox)\/)/;

type Fallback = (exchange: Exchange) => Promise<Answer | null>;

interface PageParts extends MarketplaceOfApps {
  /** Answers with files of the exported browser app, if the sandbox serves one. */
  serveApp?: Fallback;
}

export function createPageRoutes(parts: PageParts): {
  routes: HttpRoute[];
  fallback: Fallback;
} {
  const { store, serveApp } = parts;
  const home: HttpRoute = {
    method: 'GET',
    path: '/',
    answer: async (exchange) => (await serveApp?.(exchange)) ?? answerHome(store, exchange),
  };
  // The guide has its own address, because "/" opens the app if the sandbox serves it.
  const guide: HttpRoute = {
    method: 'GET',
    path: '/sandbox',
    answer: (exchange) => answerGuide(store, exchange, { hasApp: serveApp !== undefined }),
  };
  return {
    routes: [
      home,
      guide,
      ...createPictureRoutes(store),
      objectPictureRoute,
      lettersRoute,
      ...createSocialSignInRoutes(parts),
      ...createHandOffRoutes(store),
      ...createProviderRoutes(parts),
      ...createRidePages(store),
      ...createSiteRoutes(),
    ],
    async fallback(exchange) {
      if (SERVER_PATH.test(exchange.path) || exchange.method !== 'GET') return null;
      if (serveApp) return serveApp(exchange);
      return pageAnswer('Velmaro', html`<p>Cette page du site n'existe pas dans le bac à sable.</p>`);
    },
  };
}
