import * as Location from 'expo-location';
import { guard } from '../guard';
import type { Geolocation, LocationPermission } from './types';

const permissionBy = (ask: () => Promise<Location.LocationPermissionResponse>) =>
  guard<LocationPermission>('Reading the location permission', 'unavailable', async () => {
    const { granted, canAskAgain, android } = await ask();
    if (granted && android?.accuracy !== 'coarse') return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  });

export const geolocation: Geolocation = {
  checkPermission: () => permissionBy(Location.getForegroundPermissionsAsync),
  requestPermission: () => permissionBy(Location.requestForegroundPermissionsAsync),
  isEnabled: () => guard('Asking for the location services', false, Location.hasServicesEnabledAsync),
  currentPosition: ({ timeout, maximumAge }) =>
    guard('Finding the position', null, async () => {
      const found =
        (await Location.getLastKnownPositionAsync({ maxAge: maximumAge })) ??
        (await Promise.race([
          Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High }),
          new Promise<null>((resolve) => setTimeout(() => resolve(null), timeout)),
        ]));
      return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
    }),
};
