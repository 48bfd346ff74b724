import type { Geolocation, LocationPermission, Position } from './types';

export const geolocation = {
  checkPermission: jest.fn(async (): Promise<LocationPermission> => 'denied'),
  requestPermission: jest.fn(async (): Promise<LocationPermission> => 'granted'),
  isEnabled: jest.fn(async () => true),
  currentPosition: jest.fn(async (): Promise<Position | null> => ({ latitude: 13.78, longitude: 100.64 })),
} satisfies Geolocation;
