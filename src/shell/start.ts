import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { CRASH_REPORTS_DSN } from '@/configuration/environment';
import { loadFonts } from '@/design/loadFonts';
import { errorMonitoring } from '@/platform/errorMonitoring';
import { splash } from '@/platform/splash';
import { App } from './App';

const REGISTERED_NAME = 'TovakVortaApp';

export function start() {
  errorMonitoring.init({
    dsn: CRASH_REPORTS_DSN,
    environment: process.env.EXPO_PUBLIC_ENV,
    tracesSampleRate: 0,
    tracingOrigins: ['localhost', /^\//, /^https:\/\//],
  });
  LogBox.ignoreLogs(['new NativeEventEmitter']);
  splash.hold();
  loadFonts();

  const MonitoredApp = errorMonitoring.wrap(App);
  AppRegistry.registerComponent(REGISTERED_NAME, () => MonitoredApp);
  // The generated native projects and the browser start the app under Expo's own name for it.
  registerRootComponent(MonitoredApp);
}
