import { Platform } from 'react-native';
import { accessibility } from './accessibility';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', { accessible: true, accessibilityLabel: 'order_list_tab' }],
  ['ios', { accessible: false, testID: 'order_list_tab' }],
] as const)('an identifier stands where automation reads it on %s', (system, props) => {
  jest.replaceProperty(Platform, 'OS', system);
  expect(accessibility('order_list_tab')).toEqual(props);
});
