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

/** Addresses that belong to the server itself: an unknown path below them is an error, never a page. */
const SERVER_PATH = /^\/(cable$|(api|search|geocoding|fonts|images|files|provider|sandbox)\/)/;

type Fallback = (exchange: Exchange) => Promise<Answer | null>;

interface PageParts extends MarketplaceOfApps {
  /** The exported browser app, when this server carries one. */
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
  // The app has the first address where it is served too.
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
