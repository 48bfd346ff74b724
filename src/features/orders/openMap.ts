import { device } from '@/platform/device';
import { linking } from '@/platform/linking';

/** Shows a place in the maps app, or else on a web map. */
export async function openMap(longitude: number, latitude: number, label = '') {
  const place = `${latitude},${longitude}`;
  const inApp = `${device.os === 'ios' ? 'maps://' : 'geo:'}0,0?q=${place}(${label})`;
  // iOS answers only for schemes that the app has declared, so it is not asked.
  if (await linking.openURL(inApp)) return;
  if (!(await linking.openURL(`https://www.google.com/maps/search/?api=1&query=${place}`))) {
    await linking.openURL(`https://maps.apple.com/?ll=${place}`);
  }
}
