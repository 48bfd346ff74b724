// Mocks only the native code in Java and Swift. The modules in `src/platform` and the vendors' JavaScript are the real ones.
const { randomBytes } = require('node:crypto');
const { DeviceEventEmitter, NativeModules } = require('react-native');

/** A module in which all methods that `known` does not define succeed and return undefined. */
const standIn = (known) =>
  new Proxy(known, {
    get(own, name) {
      if (name in own || typeof name !== 'string' || name === 'then') return own[name];
      return name === 'getConstants' ? () => ({}) : async () => undefined;
    },
  });

const stored = new Map();
const storage = {
  multiGet: (keys, done) =>
    done(
      null,
      keys.map((key) => [key, stored.get(key) ?? null]),
    ),
  multiSet(pairs, done) {
    for (const [key, value] of pairs) stored.set(key, value);
    done(null);
  },
  multiRemove(keys, done) {
    for (const key of keys) stored.delete(key);
    done(null);
  },
  getAllKeys: (done) => done(null, [...stored.keys()]),
};

const modules = {
  AnalyticsReactNative: {
    getContextInfo: async () => ({ appName: 'app', appVersion: '1', buildNumber: '1' }),
  },
  CookieManager: { setCookie: async () => true },
  KeyboardController: {},
  NativeRNFBTurboApp: { getConstants: () => ({ NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}' }) },
  OneSignal: {},
  OneTrust: {},
  PCAppsFlyer: {},
  ReactNativeBlobUtil: {},
  RNAppsFlyer: {},
  RNBackgroundTimer: {
    setTimeout: (id, ms) => setTimeout(() => DeviceEventEmitter.emit('backgroundTimer.timeout', id), ms),
  },
  RNCAsyncStorage: storage,
  RNCNetInfo: {
    getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
  },
  RNCWebViewModule: {},
  RNGetRandomValues: { getRandomBase64: (size) => randomBytes(size).toString('base64') },
  RNMapsAirModule: {},
  RNViewShot: {},
  SourceCode: { getConstants: () => ({ scriptURL: 'http://developer.test:8081/index.bundle' }) },
  Sovran: { getConstants: () => ({ ON_STORE_ACTION: 'onStoreAction' }) },
};

for (const [name, known] of Object.entries(modules)) {
  const module = standIn(known);
  Object.defineProperty(NativeModules, name, { configurable: true, get: () => module });
}

const secrets = new Map();
globalThis.expo.modules.ExpoSecureStore = {
  getValueWithKeyAsync: async (key) => secrets.get(key) ?? null,
  getValueWithKeySync: (key) => secrets.get(key) ?? null,
  setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
  setValueWithKeySync: (value, key) => void secrets.set(key, value),
  deleteValueWithKeyAsync: async (key) => void secrets.delete(key),
};

globalThis.expo.modules.ExpoMediaLibraryNext = { Album: class {}, Asset: class {}, Query: class {} };

const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });
globalThis.expo.modules.ExpoCamera = {
  getCameraPermissionsAsync: granted,
  requestCameraPermissionsAsync: granted,
};

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
