import { AccessibilityInfo, Platform } from 'react-native';
import { accessibility, findScreenReader, isScreenReaderOn } from './accessibility';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', { accessible: true, accessibilityLabel: 'order_list_tab' }],
  ['ios', { accessible: false, testID: 'order_list_tab' }],
] as const)('on %s, UI tests find the element by its identifier', (system, props) => {
  jest.replaceProperty(Platform, 'OS', system);
  expect(accessibility('order_list_tab')).toEqual(props);
});

test.each([
  ['does not answer', () => new Promise<boolean>(() => {})],
  ['refuses to answer', () => Promise.reject(new Error('Not available'))],
])('if the phone %s, the app starts without a screen reader', async (_, answer) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockImplementationOnce(answer);
  await findScreenReader();
  expect(isScreenReaderOn()).toBe(false);
});
