/** "denied": the app can ask again. "blocked": the user can grant the permission only in the system settings. */
export type LocationPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type Position = { latitude: number; longitude: number };

/**
 * The precise position of the device while the app is in use. On Android, permission for an approximate position does not count
 * as "granted".
 */
export type Geolocation = {
  checkPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** Whether the device's location services are on. */
  isEnabled(): Promise<boolean>;
  /** Both limits are in milliseconds. Returns null if no position is found in time. */
  currentPosition(limits: { timeout: number; maximumAge: number }): Promise<Position | null>;
};
