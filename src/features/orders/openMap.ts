import { device } from '@/platform/device';
import { linking } from '@/platform/linking';

/** Opens a place in the maps app or, if that fails, on a map in the browser. */
export async function openMap(longitude: number, latitude: number, label = '') {
  const place = `${latitude},${longitude}`;
  const inApp = `${device.os === 'ios' ? 'maps://' : 'geo:'}0,0?q=${place}(${label})`;
  // Does not call `canOpenURL` first, because on iOS it returns false for all URL schemes that the app has not declared.
  if (await linking.openURL(inApp)) return;
  if (!(await linking.openURL(`https://www.google.com/maps/search/?api=1&query=${place}`))) {
    await linking.openURL(`https://maps.apple.com/?ll=${place}`);
  }
}
