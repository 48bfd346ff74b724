/** "denied" can still be asked for; "blocked" only the system settings can change. */
export type LocationPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type Position = { latitude: number; longitude: number };

/** The precise position while the app is in use. On Android an approximate one does not count as granted. */
export type Geolocation = {
  checkPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** Whether the device's location services are on. */
  isEnabled(): Promise<boolean>;
  /** Both limits are in milliseconds. Null when no position is found in time. */
  currentPosition(limits: { timeout: number; maximumAge: number }): Promise<Position | null>;
};
