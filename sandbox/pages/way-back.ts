import type { Answer, Exchange } from '../http/exchange';
import { toText } from '../http/fields';
import type { OriginRules } from '../http/origins';
import type { Marketplace } from '../marketplace';
import { html, type Markup, pageAnswer } from './layout';

/** For pages from which people return to their app. */
export interface MarketplaceOfApps extends Marketplace {
  origins: OriginRules;
}

const ORIGIN_FIELD = 'app_origin';

/**
 * The web app that opened a page: its first request tells, its forms carry it on. Null on phones, whose browser
 * was opened by no page.
 */
export function findAppOrigin({ method, headers, body }: Exchange, origins: OriginRules): string | null {
  const origin = method === 'GET' ? readOrigin(headers.referer) : toText(body[ORIGIN_FIELD]);
  return origin && origins.isOriginAllowed(origin, headers.host) ? origin : null;
}

export function writeOriginField(appOrigin: string | null): Markup {
  return html`<input type="hidden" name="${ORIGIN_FIELD}" value="${appOrigin}" />`;
}

/** Hands a return address to the app: as a message to the page that waits for it, else by going there. */
export function returnToApp(url: string, appOrigin: string | null): Answer {
  if (!appOrigin)
    return { status: 303, headers: { Location: url, 'Cache-Control': 'no-store' }, content: '' };
  const message = toScriptValue({ source: 'velmaro-sandbox', url });
  const send = `(window.opener ?? window.parent).postMessage(${message}, ${toScriptValue(appOrigin)})`;
  return pageAnswer('Retour à Velmaro', html`<p>Vous pouvez fermer cette fenêtre.</p>`, {
    // Once the page is there: the app then takes its steps out of the browser's history.
    script: `window.addEventListener('load', () => setTimeout(() => ${send}));`,
  });
}

/** The person gives up: the app notices that its page is gone. */
export function leavePage(): Answer {
  return pageAnswer('Annulé', html`<p>Vous pouvez fermer cette fenêtre.</p>`, { script: 'window.close();' });
}

function readOrigin(referer: string | undefined): string | null {
  return referer && URL.canParse(referer) ? new URL(referer).origin : null;
}

function toScriptValue(value: unknown): string {
  return JSON.stringify(value).replaceAll('<', '\\u003c');
}
