import type { Linking } from './types';

export const linking: Linking = {
  canOpenURL: jest.fn(async () => true),
  openURL: jest.fn(async () => true),
  openSettings: jest.fn(async () => true),
};
