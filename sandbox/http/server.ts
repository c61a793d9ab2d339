import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { notEntitled, notFound, Refusal } from '../refusals';
import { readBody } from './body';
import type { CannedAnswers } from './canned-answers';
import { type Answer, type Exchange, type HttpRoute, jsonAnswer } from './exchange';
import { isLoopbackAddress, type OriginRules } from './origins';
import type { RequestLog } from './request-log';
import { createRouter } from './router';

const ALLOWED_HEADERS = [
  'accept',
  'content-type',
  'token-type',
  'access-token',
  'client',
  'expiry',
  'uid',
  'device',
  'run-time-version',
  'mobile-app-version',
  'mobile-os',
  'cloudflare-max-age',
  'x-original-java-enabled',
  'x-original-language',
  'x-original-screen-height',
  'x-original-screen-width',
  'x-original-time-zone-offset',
  'x-original-user-agent',
  'x-original-javascript-enabled',
  'x-original-color-depth',
];

interface ServerParts {
  routes: HttpRoute[];
  /** Answers requests that match no route; null becomes a 404. */
  fallback(exchange: Exchange): Answer | null | Promise<Answer | null>;
  origins: OriginRules;
  log: RequestLog;
  cannedAnswers: CannedAnswers;
  now(): Date;
}

export function createRequestListener(parts: ServerParts): RequestListener {
  const findRoute = createRouter(parts.routes);

  async function answer(request: IncomingMessage, exchange: Exchange): Promise<Answer | 'drop'> {
    const { method, path } = exchange;
    exchange.body = await readBody(request);
    if (!isControl(path)) {
      const canned = parts.cannedAnswers.take(method, path);
      if (canned) await wait(canned.delay_ms);
      if (canned?.reply === 'drop') return 'drop';
      if (canned?.reply) return jsonAnswer(canned.reply.body, { status: canned.reply.status });
    }
    const match = findRoute(method, path);
    if (match) {
      exchange.params = match.params;
      return match.route.answer(exchange);
    }
    const other = await parts.fallback(exchange);
    if (!other) throw notFound();
    return other;
  }

  return async (request, response) => {
    const { host, origin } = request.headers;
    if (!parts.origins.isHostAllowed(host) || (origin && !parts.origins.isOriginAllowed(origin, host))) {
      send(response, refusalAnswer(notEntitled()));
      return;
    }
    if (origin) allowOrigin(response, origin);
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    const exchange = createExchange(request);
    if (isControl(exchange.path) && !isLoopbackAddress(request.socket.remoteAddress)) {
      send(response, refusalAnswer(notEntitled()));
      return;
    }
    const result = await answer(request, exchange).catch(refusalAnswer);
    if (isLogged(exchange.path)) {
      const { method, path, query, body } = exchange;
      const status = result === 'drop' ? 0 : result.status;
      parts.log.add({ at: parts.now().toISOString(), method, path, query, body, status });
    }
    if (result === 'drop') request.socket.destroy();
    else send(response, result);
  };
}

function createExchange(request: IncomingMessage): Exchange {
  const address = `http://${request.headers.host}`;
  // `new URL(path, address)` would take a path that begins with two slashes for another host: join the texts instead.
  const url = new URL(address + (request.url?.startsWith('/') ? request.url : '/'));
  return {
    method: request.method === 'HEAD' ? 'GET' : (request.method ?? 'GET'),
    path: url.pathname,
    params: {},
    query: url.searchParams,
    headers: request.headers as Exchange['headers'],
    body: {},
    address,
  };
}

function allowOrigin(response: ServerResponse, origin: string): void {
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Vary', 'Origin');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE, OPTIONS');
  response.setHeader('Access-Control-Allow-Headers', ALLOWED_HEADERS.join(', '));
  response.setHeader('Access-Control-Expose-Headers', 'access-token, client, expiry, uid');
  response.setHeader('Access-Control-Max-Age', '7200');
}

function refusalAnswer(error: unknown): Answer {
  if (error instanceof Refusal) return jsonAnswer(error.body, { status: error.status });
  console.error(error);
  return jsonAnswer({ error: 'Erreur interne du bac à sable.' }, { status: 500 });
}

function send(response: ServerResponse, { status, headers, content }: Answer): void {
  response.writeHead(status, { ...headers, 'Content-Length': Buffer.byteLength(content) }).end(content);
}

function isControl(path: string): boolean {
  return path === '/sandbox' || path.startsWith('/sandbox/');
}

/** The log keeps a limited number of requests: leave out images and the app's files, which tests do not look for. */
function isLogged(path: string): boolean {
  return !isControl(path) && !/^\/(_expo|assets)\/|\.(js|css|ico|png|ttf|svg)$/.test(path);
}
