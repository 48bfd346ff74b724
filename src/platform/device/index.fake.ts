import { randomUUID } from 'node:crypto';
import type { Device } from './types';

/** An invented phone. In a test, change a value with `jest.replaceProperty(device, …)`. */
export const device: Device = {
  appName: 'Tovak Qor',
  appVersion: '1.48.1',
  buildNumber: '1',
  os: 'ios',
  osName: 'iOS',
  osVersion: '18.0',
  manufacturer: 'Maker',
  model: 'Phone',
  isTablet: false,
  isEmulator: false,
  totalMemory: 4 * 1024 ** 3,
  getUniqueId: () => 'device-1',
  randomUUID,
  exitApp: jest.fn(),
};
