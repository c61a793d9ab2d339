import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { type WebSocket, WebSocketServer } from 'ws';
import { findSession, type Tokens } from '../access/sessions';
import { isReady } from '../access/who';
import type { MarketEvent } from '../events';
import type { CannedAnswers } from '../http/canned-answers';
import { toFields, toText } from '../http/fields';
import type { OriginRules } from '../http/origins';
import type { Marketplace } from '../marketplace';
import type { Store } from '../store/store';
import { viewEvent } from './events';

const PATH = '/cable';
const PROTOCOL = 'actioncable-v1-json';
const CHANNEL = 'WebNotificationsChannel';
const PING_INTERVAL = 3000;
const MAX_FRAME_SIZE = 16_384;

interface Subscription {
  userId: number;
  tokens: Tokens;
}

interface Connection {
  socket: WebSocket;
  /** The sandbox's address as this client knows it. Links in events begin with it. */
  address: string;
  /** The subscriptions by the client's identifier, which answers and events must repeat unchanged. */
  subscriptions: Map<string, Subscription>;
}

interface CableParts extends Pick<Marketplace, 'store' | 'channel'> {
  origins: OriginRules;
  cannedAnswers: CannedAnswers;
}

/** The realtime channel: sends events to connected apps over WebSockets, in the Action Cable protocol. */
export class Cable {
  #parts: CableParts;
  #connections = new Set<Connection>();
  #sockets = new WebSocketServer({
    noServer: true,
    maxPayload: MAX_FRAME_SIZE,
    handleProtocols: (protocols) => protocols.has(PROTOCOL) && PROTOCOL,
  });
  #pings = setInterval(() => {
    const message = Math.floor(Date.now() / 1000);
    for (const { socket } of this.#connections) send(socket, { type: 'ping', message });
  }, PING_INTERVAL);

  constructor(parts: CableParts) {
    this.#parts = parts;
    parts.channel.listen((events) => {
      for (const event of events) this.#deliver(event);
      this.#disconnectRevoked();
    });
  }

  /** Handles an HTTP upgrade request: opens the WebSocket, or refuses it. */
  upgrade = async (request: IncomingMessage, socket: Duplex, head: Buffer): Promise<void> => {
    const { origins, cannedAnswers } = this.#parts;
    const { host, origin } = request.headers;
    socket.on('error', () => socket.destroy());
    if (!origins.isHostAllowed(host) || (origin && !origins.isOriginAllowed(origin, host))) {
      return refuse(socket, '403 Forbidden');
    }
    if (request.url?.split('?')[0] !== PATH) return refuse(socket, '404 Not Found');
    const canned = cannedAnswers.take('GET', PATH);
    if (canned) await wait(canned.delay_ms);
    if (canned?.reply === 'drop') return void socket.destroy();
    if (canned?.reply) return refuse(socket, `${canned.reply.status} Prepared`);
    this.#sockets.handleUpgrade(request, socket, head, (opened) => this.#open(opened, `http://${host}`));
  };

  close(): void {
    clearInterval(this.#pings);
    for (const { socket } of this.#connections) socket.terminate();
  }

  #open(socket: WebSocket, address: string): void {
    const connection: Connection = { socket, address, subscriptions: new Map() };
    this.#connections.add(connection);
    socket.on('close', () => this.#connections.delete(connection));
    socket.on('error', () => socket.terminate());
    socket.on('message', (data) => this.#receive(connection, String(data)));
    send(socket, { type: 'welcome' });
  }

  /** Always answers a `subscribe` command, because clients repeat it until it is confirmed or rejected. */
  #receive({ socket, subscriptions }: Connection, frame: string): void {
    const { command, identifier } = parse(frame);
    if (typeof identifier !== 'string') return;
    if (command === 'unsubscribe') subscriptions.delete(identifier);
    if (command !== 'subscribe') return;
    const subscription = admit(this.#parts.store, identifier);
    if (subscription) subscriptions.set(identifier, subscription);
    send(socket, { identifier, type: subscription ? 'confirm_subscription' : 'reject_subscription' });
  }

  #deliver(event: MarketEvent): void {
    const { store } = this.#parts;
    for (const { socket, address, subscriptions } of this.#connections) {
      for (const [identifier, { userId }] of subscriptions) {
        if (!event.to.includes(userId)) continue;
        send(socket, { identifier, message: viewEvent({ store, user: { id: userId }, address }, event) });
      }
    }
  }

  #disconnectRevoked(): void {
    for (const { socket, subscriptions } of this.#connections) {
      const isOpen = ({ tokens }: Subscription) => findSession(this.#parts.store, tokens) !== null;
      if ([...subscriptions.values()].every(isOpen)) continue;
      send(socket, { type: 'disconnect', reason: 'unauthorized', reconnect: false });
      socket.close();
    }
  }
}

/** Reads the session's tokens from the identifier, because browsers cannot set headers on a WebSocket. */
function admit(store: Store, identifier: string): Subscription | null {
  const { channel, uid, client, 'access-token': token } = parse(identifier);
  const tokens = { uid: toText(uid), client: toText(client), 'access-token': toText(token) };
  const signedIn = channel === CHANNEL ? findSession(store, tokens) : null;
  return signedIn && isReady(signedIn.user) ? { userId: signedIn.user.id, tokens } : null;
}

function parse(text: string): Record<string, unknown> {
  try {
    return toFields(JSON.parse(text));
  } catch {
    return {};
  }
}

function send(socket: WebSocket, frame: object): void {
  socket.send(JSON.stringify(frame));
}

function refuse(socket: Duplex, status: string): void {
  socket.end(`HTTP/1.1 ${status}\r\nConnection: close\r\nContent-Length: 0\r\n\r\n`);
}
