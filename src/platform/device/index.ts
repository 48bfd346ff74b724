import manifest from '../../../app.json';
import type { Device } from './types';

const ID_KEY = 'deviceId';

function storedId() {
  try {
    const id = localStorage.getItem(ID_KEY) ?? crypto.randomUUID();
    localStorage.setItem(ID_KEY, id);
    return id;
  } catch {
    return crypto.randomUUID();
  }
}

let uniqueId: string | undefined;

export const device: Device = {
  appName: manifest.expo.name,
  appVersion: manifest.expo.version,
  buildNumber: '1',
  os: 'web',
  osName: 'Web',
  osVersion: navigator.userAgent.match(/(?:Chrome|Firefox|Version)\/([\d.]+)/)?.[1] ?? '0',
  manufacturer: navigator.vendor,
  model: 'Browser',
  isTablet: false,
  isEmulator: false,
  totalMemory: ((navigator as { deviceMemory?: number }).deviceMemory ?? 0) * 1024 ** 3,
  getUniqueId: () => {
    uniqueId ??= storedId();
    return uniqueId;
  },
  randomUUID: () => crypto.randomUUID(),
  exitApp: () => location.replace('about:blank'),
};
