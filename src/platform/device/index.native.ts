import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as Hardware from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { BackHandler, Platform } from 'react-native';
import manifest from '../../../app.json';
import type { Device } from './types';

const ID_KEY = 'deviceId';

function readUniqueId() {
  try {
    if (Platform.OS === 'android') return Application.getAndroidId();
    // On iOS, creates an ID and stores it. iOS has a vendor ID, but returns it only asynchronously, and callers need an ID
    // immediately.
    const stored = SecureStore.getItem(ID_KEY);
    const id = stored ?? randomUUID();
    if (!stored) SecureStore.setItem(ID_KEY, id);
    return id;
  } catch {
    return randomUUID();
  }
}

let uniqueId: string | undefined;

export const device: Device = {
  appName: Application.applicationName ?? manifest.expo.name,
  appVersion: Application.nativeApplicationVersion ?? manifest.expo.version,
  buildNumber: Application.nativeBuildVersion ?? '1',
  os: Platform.OS,
  osName: Platform.OS === 'ios' ? 'iOS' : 'Android',
  osVersion: Hardware.osVersion ?? String(Platform.Version),
  manufacturer: Hardware.manufacturer ?? '',
  model: Hardware.modelName ?? '',
  isTablet: Hardware.deviceType === Hardware.DeviceType.TABLET,
  isEmulator: !Hardware.isDevice,
  totalMemory: Hardware.totalMemory ?? 0,
  getUniqueId: () => {
    uniqueId ??= readUniqueId();
    return uniqueId;
  },
  randomUUID,
  // Does nothing on iOS, where an app cannot end itself.
  exitApp: () => BackHandler.exitApp(),
};
