import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Keyboard, Platform, TextInput as PlatformTextInput } from 'react-native';
import { openKeyboard, TextInput, type TextInputHandle } from './TextInput';

test.each([
  ['closed', ['blur', 'focus']],
  ['open', ['focus']],
])('on Android, `openKeyboard` works while a focused field has its keyboard %s', (keyboard, expected) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(keyboard === 'open');
  const calls: string[] = [];
  jest.spyOn(PlatformTextInput.prototype, 'blur').mockImplementation(() => calls.push('blur'));
  jest.spyOn(PlatformTextInput.prototype, 'focus').mockImplementation(() => calls.push('focus'));
  const field = createRef<TextInputHandle>();
  render(<TextInput ref={field} />);
  openKeyboard(field.current);
  expect(calls).toEqual(expected);
});
