import { fireEvent, render, screen } from '@testing-library/react-native';
import { MapView } from './index.native';

jest.mock('react-native-maps', () => ({ __esModule: true, default: 'View' }));

test('the centre is reported while the map glides, but not while it moves to its first region', () => {
  const onMove = jest.fn();
  const region = { latitude: 13.7, longitude: 100.5, latitudeDelta: 0.001, longitudeDelta: 0.001 };
  render(<MapView testID="map" initialRegion={region} onMove={onMove} fallback={null} />);
  const map = screen.getByTestId('map');
  fireEvent(map, 'regionChange', { latitude: 35, longitude: 103 });
  expect(onMove).not.toHaveBeenCalled();

  fireEvent(map, 'regionChangeComplete', region);
  fireEvent(map, 'regionChange', { ...region, latitude: 13.8 });
  expect(onMove).toHaveBeenLastCalledWith({ latitude: 13.8, longitude: 100.5 });
});
