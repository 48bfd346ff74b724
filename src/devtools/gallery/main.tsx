import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { attachStore } from '@/core/storeFacade';
import { FlashMessageHost } from '@/design/flashMessage/FlashMessageHost';
import { appFlashMessageRef, hideMessage } from '@/design/flashMessage/showFlashMessage';
import { loadFonts } from '@/design/loadFonts';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { toAppLanguage } from '@/localisation/language';
import { translator } from '@/localisation/translator';
import { rootReducer } from '@/shell/store/rootReducer';
import { Gallery } from './Gallery';
import { followStoryFlags } from './storyFlags';
import { componentNames, storiesOf } from './storyGroups';

// No sagas: a story never reaches a service.
const store = configureStore({
  reducer: rootReducer,
  middleware: (standard) => standard({ serializableCheck: false }),
});
attachStore(store);
followStoryFlags();
loadFonts();
translator.changeLanguage(toAppLanguage(new URLSearchParams(location.search).get('lang') ?? undefined));
window.addEventListener('hashchange', hideMessage);

// Read by scripts/shots/components.ts.
Object.assign(window, { gallery: { componentNames, storiesOf } });

const Stack = createNativeStackNavigator();
const screenOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: colors.tds_global_color_white },
};

registerRootComponent(() => (
  <Provider store={store}>
    <GestureHandlerRootView style={sharedStyles.flex1}>
      <SafeAreaProvider>
        <NavigationContainer>
          <BottomSheetModalProvider>
            <Stack.Navigator screenOptions={screenOptions}>
              <Stack.Screen name="Gallery" component={Gallery} />
            </Stack.Navigator>
          </BottomSheetModalProvider>
        </NavigationContainer>
        <FlashMessageHost ref={appFlashMessageRef} />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  </Provider>
));
