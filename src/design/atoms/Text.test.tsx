import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Text } from './Text';

test("a text has the app's font, but a text inside another one keeps the outer font", () => {
  render(
    <>
      <Text>plain</Text>
      <Text style={{ fontFamily: 'Roboto-Bold' }}>
        outer <Text style={{ color: 'red' }}>inner</Text>
      </Text>
    </>,
  );
  expect(screen.getByText('plain')).toHaveStyle({ fontFamily: 'NotoSansThai-Regular' });
  expect(StyleSheet.flatten(screen.getByText('inner').props.style)).toEqual({ color: 'red' });
});
