import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { startShopping } from '@test/basket';
import { renderWithStore } from '@test/store';
import { fireEvent, screen } from '@testing-library/react-native';
import { SHOPPING_ENABLE_STICKY_CTA_PDP } from '@/configuration/flags/flagKeys';
import type { AppNavigation } from '@/navigation/types';
import { setFavouritesLoadedAtAction } from '../actions';
import { useFavouriteModals } from './useFavouriteModals';

const Stack = createNativeStackNavigator();
const HEART = 'favourite_heart_unfilled_icon';

function Page({ navigation, isPopup }: { navigation: AppNavigation; isPopup: boolean }) {
  const page = { product: { id: 'unsaved' }, navigation, isPopup, leave: (step: () => void) => step() };
  return useFavouriteModals(page).addToFavouriteModals;
}

async function open({ isSticky = false, isPopup = false, hasNone = false }) {
  const app = await startShopping({ remote: { [SHOPPING_ENABLE_STICKY_CTA_PDP]: isSticky } });
  if (hasNone) app.dispatch(setFavouritesLoadedAtAction(1));
  renderWithStore(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ header: ({ options }) => options.headerRight?.({}) }}>
        <Stack.Screen name="Product">
          {({ navigation }) => <Page navigation={navigation} isPopup={isPopup} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    app,
  );
}

test.each([
  ['a new list only when there is none', true, 'create_list_modal'],
  ['the lists, while they are not known', false, 'add_to_list_modal'],
])("the header's heart offers %s", async (_, hasNone, sheet) => {
  await open({ hasNone });
  fireEvent.press(screen.getByTestId(HEART));
  expect(await screen.findByTestId(sheet)).toBeTruthy();
});

test.each([{ isSticky: true }, { isPopup: true }])('the header gets no heart with %j', async (page) => {
  await open(page);
  expect(screen.queryByTestId(HEART)).toBeNull();
});
