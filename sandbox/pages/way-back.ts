import type { Answer, Exchange } from '../http/exchange';
import { toText } from '../http/fields';
import type { OriginRules } from '../http/origins';
import type { Marketplace } from '../marketplace';
import { html, type Markup, pageAnswer } from './layout';

/** The marketplace, with the web origins to which a page may return the user. */
export interface MarketplaceOfApps extends Marketplace {
  origins: OriginRules;
}

const ORIGIN_FIELD = 'app_origin';

/**
 * The origin of the web app that opened a page: from the `Referer` of the first request, later from a hidden field of
 * the page's form. Null on phones, which open pages without a `Referer`.
 */
export function findAppOrigin({ method, headers, body }: Exchange, origins: OriginRules): string | null {
  const origin = method === 'GET' ? readOrigin(headers.referer) : toText(body[ORIGIN_FIELD]);
  return origin && origins.isOriginAllowed(origin, headers.host) ? origin : null;
}

export function writeOriginField(appOrigin: string | null): Markup {
  return html`<input type="hidden" name="${ORIGIN_FIELD}" value="${appOrigin}" />`;
}

/** Passes a return URL to the app: by `postMessage` to the web app that opened the page, on phones by a redirect. */
export function returnToApp(url: string, appOrigin: string | null): Answer {
  if (!appOrigin)
    return { status: 303, headers: { Location: url, 'Cache-Control': 'no-store' }, content: '' };
  const message = toScriptValue({ source: 'velmaro-sandbox', url });
  const send = `(window.opener ?? window.parent).postMessage(${message}, ${toScriptValue(appOrigin)})`;
  return pageAnswer('Retour à Velmaro', html`<p>Vous pouvez fermer cette fenêtre.</p>`, {
    // Send the message after the page has loaded, because the app then removes the page's entries from the history.
    script: `window.addEventListener('load', () => setTimeout(() => ${send}));`,
  });
}

/** Closes the page after "Annuler". The app notices that its window has closed. */
export function leavePage(): Answer {
  return pageAnswer('Annulé', html`<p>Vous pouvez fermer cette fenêtre.</p>`, { script: 'window.close();' });
}

function readOrigin(referer: string | undefined): string | null {
  return referer && URL.canParse(referer) ? new URL(referer).origin : null;
}

function toScriptValue(value: unknown): string {
  return JSON.stringify(value).replaceAll('<', '\\u003c');
}
