import { guard } from '../guard';
import type { Geolocation, LocationPermission } from './types';

const PERMISSIONS: Record<PermissionState, LocationPermission> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

const checkPermission = () =>
  guard<LocationPermission>('Reading the location permission', 'unavailable', async () => {
    const { state } = await navigator.permissions.query({ name: 'geolocation' });
    return PERMISSIONS[state];
  });

const locate = (options: PositionOptions) =>
  guard('Finding the position', null, async () => {
    const { coords } = await new Promise<GeolocationPosition>((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, reject, options),
    );
    return { latitude: coords.latitude, longitude: coords.longitude };
  });

export const geolocation: Geolocation = {
  checkPermission,
  // Requests a position, because only then a browser asks for permission.
  requestPermission: async () =>
    (await locate({ maximumAge: Number.POSITIVE_INFINITY, timeout: 1000 })) ? 'granted' : checkPermission(),
  isEnabled: async () => 'geolocation' in navigator,
  currentPosition: (limits) => locate({ ...limits, enableHighAccuracy: true }),
};
