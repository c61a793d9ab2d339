import { parseArgs } from 'node:util';
import { createOperationRoutes } from './api/operations';
import { Cable } from './cable/cable';
import { Clock } from './clock';
import { createControlRoutes } from './controls/controls';
import { CannedAnswers } from './http/canned-answers';
import { createAppServer } from './http/exported-app';
import { listen } from './http/listen';
import { createOriginRules } from './http/origins';
import { RequestLog } from './http/request-log';
import { createRequestListener } from './http/server';
import { createMarketplace } from './marketplace';
import { createPageRoutes } from './pages/pages';
import { listAccounts, SEED_PASSWORD } from './seed/people';
import { seed } from './seed/seed';
import { createStore } from './store/store';

const DEFAULT_PORT = 4010;

interface SandboxOptions {
  /** 0 chooses a free port. */
  port?: number;
  /** Without a host, the sandbox listens on 127.0.0.1 and ::1. */
  host?: string;
  /** Folder of the exported browser app. */
  app?: string;
  /** Web origins allowed besides loopback ones. */
  appOrigins?: string[];
  quiet?: boolean;
}

export interface Sandbox {
  url: string;
  close(): Promise<void>;
}

export async function startSandbox({
  port = DEFAULT_PORT,
  host,
  app,
  appOrigins = [],
  quiet = false,
}: SandboxOptions = {}): Promise<Sandbox> {
  if (process.env.NODE_ENV === 'production') throw new Error('The sandbox does not run in production.');

  const store = createStore(new Clock());
  seed(store);
  const marketplace = createMarketplace(store, quiet ? () => undefined : console.log);
  const log = new RequestLog();
  const cannedAnswers = new CannedAnswers();
  const origins = createOriginRules({ host, appOrigins });
  const pages = createPageRoutes({
    ...marketplace,
    origins,
    serveApp: app ? createAppServer(app) : undefined,
  });

  const listening = await listen(
    createRequestListener({
      routes: [
        ...createOperationRoutes(marketplace),
        ...createControlRoutes({ ...marketplace, log, cannedAnswers }),
        ...pages.routes,
      ],
      fallback: pages.fallback,
      origins,
      log,
      cannedAnswers,
      now: () => store.clock.now(),
    }),
    { port, host },
  );
  const cable = new Cable({ ...marketplace, origins, cannedAnswers });
  for (const server of listening.servers) server.on('upgrade', cable.upgrade);
  const url = `http://${host ?? 'localhost'}:${listening.port}`;
  marketplace.print(`Velmaro sandbox: ${url}`);
  marketplace.print(`Who is in which situation: ${url}/sandbox`);
  if (host) marketplace.print(`Warning: other machines may reach it at ${host}.`);
  marketplace.print(`Accounts (password ${SEED_PASSWORD}):`);
  for (const { name, email } of listAccounts(store)) marketplace.print(`  ${email.padEnd(24)}${name}`);
  return {
    url,
    close() {
      marketplace.cancelSteps();
      cable.close();
      return listening.close();
    },
  };
}

async function runFromCommandLine(): Promise<void> {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: String(DEFAULT_PORT) },
      host: { type: 'string' },
      app: { type: 'string' },
      'app-origin': { type: 'string', multiple: true },
    },
  });
  await startSandbox({
    port: Number(values.port),
    host: values.host,
    app: values.app,
    appOrigins: values['app-origin'],
  });
}

if (require.main === module) {
  runFromCommandLine().catch((error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  });
}
