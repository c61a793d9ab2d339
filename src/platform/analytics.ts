import { createInstance, Identify, Types } from '@amplitude/analytics-react-native';
import { whenIdle } from './idle';
import type { KeyValueStorage } from './storage';

export type AnalyticsValues = Record<string, unknown>;

/** Takes reports at once and sends them when it can. */
export interface AnalyticsService {
  logEvent(name: string, parameters?: AnalyticsValues): void;
  /** Nothing once nobody is signed in: later reports must not go under the last user's name. */
  setUserId(userId: string | undefined): void;
  /** An empty record forgets all that were set. */
  setUserProperties(properties: AnalyticsValues): void;
}

export interface AnalyticsOptions {
  /** Empty where the build names no service: nothing is reported then. */
  key: string;
  /** Keeps what has yet to be sent. */
  storage: KeyValueStorage;
  onFailure: (error: unknown) => void;
}

export type CreateAnalyticsService = (options: AnalyticsOptions) => AnalyticsService;

type Client = ReturnType<typeof createInstance>;
type Report = ReturnType<Client['track']>;

const SILENT_SERVICE = { logEvent: () => {}, setUserId: () => {}, setUserProperties: () => {} };

export const createAnalyticsService: CreateAnalyticsService = ({ key, storage, onFailure }) => {
  if (!key) return SILENT_SERVICE;

  let client: Client | undefined;
  // Starting the client takes a while: it waits for the screen on which the first report is made.
  const run = (work: (client: Client) => Report | void) =>
    whenIdle(async () => {
      try {
        client ??= startClient(key, storage);
        const result = await work(client)?.promise;
        if (result && result.code >= 400) throw new Error(`Analytics: ${result.code} ${result.message}`);
      } catch (error) {
        onFailure(error);
      }
    });

  // The client would name each report's user only when it sends it; somebody else may be there by then.
  let userId: string | undefined;
  return {
    logEvent: (name, parameters) => run((service) => service.track(name, parameters, { user_id: userId })),
    setUserId: (id) => run(() => void (userId = id)),
    setUserProperties: (properties) =>
      run((service) => service.identify(getIdentity(properties), { user_id: userId })),
  };
};

function startClient(key: string, storage: KeyValueStorage): Client {
  const client = createInstance();
  client.init(key, undefined, {
    serverZone: 'EU',
    // Failures are told to the caller.
    logLevel: Types.LogLevel.None,
    storageProvider: adaptStorage(storage),
    cookieStorage: adaptStorage(storage),
    // The marketplace's ids are short.
    minIdLength: 1,
    migrateLegacyData: false,
    trackingOptions: { adid: false, appSetId: false, idfv: false, carrier: false, ipAddress: false },
  });
  return client;
}

/** The app's encrypted storage, as the client wants it. */
function adaptStorage(storage: KeyValueStorage) {
  const getRaw = async (key: string) => storage.getString(key);
  return {
    isEnabled: async () => true,
    getRaw,
    get: async (key: string) => JSON.parse((await getRaw(key)) ?? 'null') ?? undefined,
    set: async (key: string, value: unknown) => storage.set(key, JSON.stringify(value)),
    remove: async (key: string) => storage.delete(key),
    reset: async () => {},
  };
}

function getIdentity(properties: AnalyticsValues): Identify {
  const identity = new Identify();
  const entries = Object.entries(properties);
  if (entries.length === 0) return identity.clearAll();
  for (const [name, value] of entries) {
    if (value === null) identity.unset(name);
    else identity.set(name, value as string);
  }
  return identity;
}
