import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showLanguage } from '@/localisation/translator';
import { Text } from '../atoms/Text';
import { Swipe } from './Swipe';

const offered = () => screen.root.props.accessibilityActions;

test("a screen reader finds a resting row's actions, in the language shown", async () => {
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
  const row = screen.getByText('Rice');
  const choose = (actionName: string) =>
    fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName } });

  expect(offered()).toEqual([
    { name: 'right', label: 'Delete' },
    { name: 'left', label: 'Pin' },
  ]);
  choose('left');
  expect([onPin, onDelete].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  choose('right');
  expect([onPin, onDelete].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  await act(() => showLanguage('th'));
  expect(offered()?.[0]).toEqual({ name: 'right', label: 'ลบ' });
});
