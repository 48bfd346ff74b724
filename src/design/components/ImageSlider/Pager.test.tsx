import { render, screen, waitFor } from '@testing-library/react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { Pager } from './Pager';

test('two quick swipes show the third picture, even if the second one starts before the app has rendered the first one', async () => {
  const onIndexChange = jest.fn();
  render(
    <Pager
      urls={['rice', 'oil', 'salt']}
      index={0}
      onIndexChange={onIndexChange}
      renderPage={() => null}
      style={{}}
    />,
  );
  const { gesture } = screen.UNSAFE_getByType(GestureDetector).props;
  const swipe = () =>
    fireGestureHandler(gesture, [
      { state: State.BEGAN },
      { state: State.ACTIVE, translationX: -300, velocityX: 0 },
      { state: State.END, translationX: -300, velocityX: 0 },
    ]);
  swipe();
  swipe();
  await waitFor(() => expect(onIndexChange.mock.calls).toEqual([[1], [2]]));
});
