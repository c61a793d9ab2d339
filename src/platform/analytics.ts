import { createInstance, Identify, Types } from '@amplitude/analytics-react-native';
import { whenIdle } from './idle';
import type { KeyValueStorage } from './storage';

export type AnalyticsValues = Record<string, unknown>;

/** Product analytics. Calls return at once; the reports are sent in the background. */
export interface AnalyticsService {
  logEvent(name: string, parameters?: AnalyticsValues): void;
  /** Pass `undefined` at sign-out, or later reports are attributed to the last user. */
  setUserId(userId: string | undefined): void;
  /** An empty record clears all properties. */
  setUserProperties(properties: AnalyticsValues): void;
}

export interface AnalyticsOptions {
  /** The service's API key. While it is empty, nothing is reported. */
  key: string;
  /** The storage in which unsent reports survive a restart. */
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
  // Creating the client blocks the JS thread for a while: wait until the first screen has rendered.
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

  // Set the user on each report. The client reads its own user ID only when it sends, maybe after the next sign-in.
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
    // Turn the client's own log off: errors go to `onFailure`.
    logLevel: Types.LogLevel.None,
    storageProvider: adaptStorage(storage),
    cookieStorage: adaptStorage(storage),
    // Accept short user IDs: by default the client rejects those of fewer than five characters.
    minIdLength: 1,
    migrateLegacyData: false,
    trackingOptions: { adid: false, appSetId: false, idfv: false, carrier: false, ipAddress: false },
  });
  return client;
}

/** Wraps the app's encrypted storage in the client's storage interface. */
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
