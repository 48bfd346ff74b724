import { Platform } from 'react-native';
import { accessibility } from './accessibility';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', { accessible: true, accessibilityLabel: 'order_list_tab' }],
  ['ios', { accessible: false, testID: 'order_list_tab' }],
] as const)('on %s, UI tests find the element by its identifier', (system, props) => {
  jest.replaceProperty(Platform, 'OS', system);
  expect(accessibility('order_list_tab')).toEqual(props);
});
