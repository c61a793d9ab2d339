/**
 * Stand-ins for the native side of a phone: React Native, its views and the modules of all packages. They know just
 * enough for the app to start: all their other functions can be called, and do nothing.
 */
const { queueMicrotask, setTimeout, clearTimeout } = globalThis;

const WINDOW = { width: 1080, height: 2400, scale: 3, fontScale: 1, densityDpi: 480 };
const CONSTANTS = {
  PlatformConstants: {
    Version: 35,
    osVersion: '18.0',
    interfaceIdiom: 'phone',
    reactNativeVersion: { major: 0, minor: 86, patch: 0 },
  },
  // The size of the window and of the screen, under the names that iOS uses and under those of Android.
  DeviceInfo: {
    Dimensions: {
      window: WINDOW,
      screen: WINDOW,
      windowPhysicalPixels: WINDOW,
      screenPhysicalPixels: WINDOW,
    },
  },
};

/** Creates an object with the properties of `known`. Any other property is a function or class, whose result is `answer`. */
const createStandIn = (known = {}, answer = () => undefined) =>
  new Proxy(known, {
    get: (target, name) =>
      name in target || typeof name === 'symbol' || name === 'then'
        ? target[name]
        : function (...values) {
            return answer(name, ...values);
          },
  });

/** Creates the storage package's native factory. */
function createStorage() {
  const createMMKV = () => {
    const records = new Map();
    const get = (key) => records.get(key);
    return createStandIn({
      getString: get,
      getNumber: get,
      getBoolean: get,
      contains: (key) => records.has(key),
      set: (key, value) => void records.set(key, value),
    });
  };
  return createStandIn({ createMMKV, existsMMKV: () => false });
}

const LINKS = { getInitialURL: async () => null };

const MODULES = {
  IntentAndroid: createStandIn(LINKS),
  LinkingManager: createStandIn(LINKS),
  NitroModules: createStandIn({
    install() {
      globalThis.NitroModulesProxy = createStandIn({ createHybridObject: createStorage });
    },
  }),
  // Nothing runs on the UI thread: shared values keep their first value.
  WorkletsModule: createStandIn({
    installTurboModule() {
      globalThis.__workletsModuleProxy = createStandIn({}, (name) =>
        name.startsWith('create') ? {} : undefined,
      );
    },
  }),
  ReanimatedModule: createStandIn({
    installTurboModule() {
      const isOn = (flag) => flag === 'USE_SYNCHRONIZABLE_FOR_MUTABLES';
      globalThis.__reanimatedModuleProxy = createStandIn({ getStaticFeatureFlag: isOn });
      return true;
    },
  }),
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (work) => setTimeout(() => work({ didTimeout: false, timeRemaining: () => 50 })),
    cancelIdleCallback: clearTimeout,
  },
  NativeDOMCxx: createStandIn({}, () => ({})),
  RNCNetInfo: createStandIn({ getCurrentState: async () => ({ type: 'wifi', isConnected: true }) }),
};

const getModule = (name) => {
  // Expo's modules have a registry of their own.
  if (/^(EX|Expo)/.test(name)) return undefined;
  return (MODULES[name] ??= createStandIn({ getConstants: () => CONSTANTS[name] ?? {} }));
};

class EventEmitter {
  addListener = () => ({ remove() {} });
}
class SharedObject extends EventEmitter {}

function createExpoModules({ manifest, onSplashHidden }) {
  const modules = {
    ExponentConstants: { manifest, executionEnvironment: 'bare' },
    ExpoLocalization: { getLocales: () => [{ languageTag: 'fr-FR' }] },
    ExpoUpdates: Object.assign(new EventEmitter(), { initialContext: {} }),
    ExpoSplashScreen: createStandIn({ hide: onSplashHidden }, async () => undefined),
    // The app does not include these two packages.
    ExpoGo: undefined,
    ExpoObserve: undefined,
  };
  const answer = (name) => (name.endsWith('Async') ? Promise.resolve() : undefined);
  const get = (_, name) =>
    name in modules ? modules[name] : (modules[name] = createStandIn(new EventEmitter(), answer));
  return new Proxy({}, { get });
}

/** Creates the views' native side, which adds all texts on screen to `texts`. */
function createRenderer(texts) {
  let dispatch;
  let withoutLayout = [];
  return createStandIn(
    {
      registerEventHandler(handler) {
        dispatch = handler;
      },
      createNode(tag, view, root, props, instance) {
        if (props?.text) texts.add(props.text);
        if (props?.onLayout) withoutLayout.push(instance);
        return {};
      },
      completeRoot() {
        const layout = { x: 0, y: 0, width: 360, height: 800 };
        const instances = withoutLayout;
        withoutLayout = [];
        setTimeout(() => instances.forEach((instance) => dispatch(instance, 'topLayout', { layout })));
      },
    },
    () => ({}),
  );
}

/** Returns the global values that the native side gives to the app's code. */
export const createNatives = ({ manifest, texts, onSplashHidden, onError }) => ({
  RN$Bridgeless: true,
  RN$handleException(error, isFatal) {
    if (isFatal) onError(error);
    return true;
  },
  __turboModuleProxy: getModule,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => getModule(name) }),
  nativeFabricUIManager: createRenderer(texts),
  expo: {
    EventEmitter,
    SharedObject,
    SharedRef: class extends SharedObject {},
    NativeModule: class extends EventEmitter {},
    modules: createExpoModules({ manifest, onSplashHidden }),
  },
});
