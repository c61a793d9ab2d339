import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

/**
 * How long idle connections stay open. This is longer than clients keep them: a request on a connection that the server
 * is closing would fail.
 */
const KEEP_ALIVE_TIMEOUT = 65_000;

interface Listening {
  port: number;
  /** One server per address. The realtime channel handles their `upgrade` events. */
  servers: Server[];
  close(): Promise<void>;
}

/** Listens on `host`, or without one on both 127.0.0.1 and ::1: clients resolve "localhost" to either. */
export async function listen(
  answer: RequestListener,
  { port, host }: { port: number; host?: string },
): Promise<Listening> {
  const first = await open(answer, port, host ?? '127.0.0.1');
  const servers = [first];
  const opened = (first.address() as AddressInfo).port;
  if (!host) {
    try {
      servers.push(await open(answer, opened, '::1'));
    } catch (error) {
      const { code } = error as NodeJS.ErrnoException;
      if (code === 'EADDRINUSE') {
        await close(first);
        if (port === 0) return listen(answer, { port });
        throw error;
      }
      // Any error but "address in use" means that the machine has no IPv6: serve 127.0.0.1 only.
    }
  }
  return { port: opened, servers, close: async () => void (await Promise.all(servers.map(close))) };
}

function open(answer: RequestListener, port: number, host: string): Promise<Server> {
  const server = createServer({ keepAliveTimeout: KEEP_ALIVE_TIMEOUT }, answer);
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => resolve(server));
  });
}

function close(server: Server): Promise<void> {
  return new Promise((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });
}
