import { renderWithStore, startStore } from '@test/store';
import { fireEvent, screen } from '@testing-library/react-native';
import { LuckyDrawReviewTabBar } from '@/features/loyalty/luckyDraw/components/LuckyDrawReviewTabBar';
import { Routes } from '@/navigation/routes';
import { ScrollableFlexibleTabs } from './ScrollableFlexibleTabs';

/** Touches an element as phones report it: the finger moves a little, and the element is measured where it was before it stuck. */
function touchInStickyRow(element: ReturnType<typeof screen.getByText>) {
  const measure = (reply: (...place: number[]) => void) => reply(0, 0, 64, 90, 16, -500);
  const at = (pageY: number) => ({
    persist: () => undefined,
    currentTarget: { measure },
    nativeEvent: { touches: [{ pageX: 40, pageY }], pageX: 40, pageY },
  });
  fireEvent(element, 'responderGrant', at(120));
  fireEvent(element, 'responderMove', at(121));
  fireEvent(element, 'responderRelease', at(121));
}

const tab = (name: string) => ({ name, contents: [] });

test.each([
  [
    'a content page',
    'Fresh',
    (onPress: () => void) => (
      <ScrollableFlexibleTabs
        tabs={[tab('Dry'), tab('Fresh')]}
        selectedTabIndex={0}
        onFlexibleTabPress={onPress}
      />
    ),
  ],
  [
    'the lucky draws',
    'My Tickets',
    (onPress: () => void) => (
      <LuckyDrawReviewTabBar tabName={Routes.LuckyDrawCampaignsTab} onTabClick={onPress} />
    ),
  ],
])('a tab of %s can be pressed while its row sticks to the top', async (_, name, tabs) => {
  const onPress = jest.fn();
  renderWithStore(tabs(onPress), await startStore());
  touchInStickyRow(screen.getByText(name));
  expect(onPress).toHaveBeenCalledTimes(1);
});
