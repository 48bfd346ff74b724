import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { startShopping } from '@test/basket';
import { renderWithStore } from '@test/store';
import { fireEvent, screen } from '@testing-library/react-native';
import { SHOPPING_ENABLE_STICKY_CTA_PDP } from '@/configuration/flags/flagKeys';
import type { AppNavigation } from '@/navigation/types';
import { useFavouriteModals } from './useFavouriteModals';

const Stack = createNativeStackNavigator();
const HEART = 'favourite_heart_unfilled_icon';

function Page({ navigation, isPopup }: { navigation: AppNavigation; isPopup: boolean }) {
  const page = { product: { id: 'unsaved' }, navigation, isPopup, leave: (step: () => void) => step() };
  return useFavouriteModals(page).addToFavouriteModals;
}

async function open({ isSticky = false, isPopup = false }) {
  const app = await startShopping({ remote: { [SHOPPING_ENABLE_STICKY_CTA_PDP]: isSticky } });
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

test("the header's heart starts the saving to a list", async () => {
  await open({});
  fireEvent.press(screen.getByTestId(HEART));
  expect(await screen.findByTestId(/_list_modal$/, {}, { timeout: 10_000 })).toBeTruthy();
});

test.each([{ isSticky: true }, { isPopup: true }])('the header gets no heart with %j', async (page) => {
  await open(page);
  expect(screen.queryByTestId(HEART)).toBeNull();
});
