/*
 * Checks that the row's hidden buttons call the right handlers and follow a change of language.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showLanguage } from '@/localisation/translator';
import { Text } from '../atoms/Text';
import { Swipe } from './Swipe';

/**
 * Fires the event that `onAccessibilityTap` handles, not a normal press.
 */
const choose = (name: string) => fireEvent(screen.getByRole('button', { name }), 'accessibilityTap');

test("a screen reader finds the row's actions without a swipe, in the current language", async () => {
  const onDelete = jest.fn();
  const onPin = jest.fn();
  render(
    <Swipe
      hasLeftAction
      leftActionConfig={{ title: 'Pin' }}
      onPressLeftAction={onPin}
      onPressDelete={onDelete}
    >
      <Text>Rice</Text>
    </Swipe>,
  );

  // No swipe has happened, so the visible actions are not mounted and each name matches one
  // button.
  choose('Pin');
  expect([onPin, onDelete].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  await act(() => showLanguage('th'));
  choose('ลบ');
  expect([onPin, onDelete].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
