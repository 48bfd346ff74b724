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
  ['the form for a new list if the customer has no lists', true, 'create_list_modal'],
  ['the list selection if the lists are not loaded yet', false, 'add_to_list_modal'],
])('the heart in the header opens %s', async (_, hasNone, sheet) => {
  await open({ hasNone });
  fireEvent.press(screen.getByTestId(HEART));
  expect(await screen.findByTestId(sheet)).toBeTruthy();
});

test.each([{ isSticky: true }, { isPopup: true }])(
  'the header has no heart if the page has a sticky bar or is a sheet: %j',
  async (page) => {
    await open(page);
    expect(screen.queryByTestId(HEART)).toBeNull();
  },
);
