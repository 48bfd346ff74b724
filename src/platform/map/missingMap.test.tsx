import { render, screen } from '@testing-library/react-native';
import { Platform, View } from 'react-native';

const configOf = () => require('../../../app.config.js')({ config: { plugins: [], extra: {} } }).extra;

test('an Android build without a key for Google Maps shows a note instead of each map', () => {
  const key = process.env.ANDROID_MAPS_KEY;
  delete process.env.ANDROID_MAPS_KEY;
  jest.doMock('expo-constants', () => ({
    __esModule: true,
    default: { expoConfig: { extra: configOf() } },
  }));
  jest.doMock('react-native-maps', () => ({ __esModule: true, default: () => <View testID="map" /> }));
  jest.replaceProperty(Platform, 'OS', 'android');
  const { MapView } = require('./index.native');
  render(<MapView initialRegion={{}} fallback={<View testID="note" />} />);
  expect(screen.getByTestId('note')).toBeOnTheScreen();
  expect(screen.queryByTestId('map')).toBeNull();

  process.env.ANDROID_MAPS_KEY = 'key';
  expect(configOf().lacksAndroidMap).toBeUndefined();
  if (key === undefined) delete process.env.ANDROID_MAPS_KEY;
  else process.env.ANDROID_MAPS_KEY = key;
});
