import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { FlashMessageHost } from '@/design/flashMessage/FlashMessageHost';
import { appFlashMessageRef } from '@/design/flashMessage/showFlashMessage';
import { sharedStyles } from '@/design/sharedStyles';
import type { Story } from '@/design/story';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { rootReducer } from '@/shell/store/rootReducer';
import { decorators } from './preview';

/** Creates a Redux store that has no sagas and is never saved, so stories send no requests and do not change the app's data. */
export const createStoryStore = () =>
  configureStore({
    reducer: rootReducer,
    middleware: (standard) => standard({ serializableCheck: false }),
  });

const Stack = createNativeStackNavigator();
const screenOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: colors.tds_global_color_white },
};

type Props = PropsWithChildren<{ store: ReturnType<typeof createStoryStore> }>;

/** Provides what stories need: a Redux store, gestures, the safe area, a focused screen, sheets and flash messages. */
export function StoryHost({ store, children }: Props) {
  return (
    <Provider store={store}>
      <GestureHandlerRootView style={sharedStyles.flex1}>
        <SafeAreaProvider>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <BottomSheetModalProvider>
              <Stack.Navigator screenOptions={screenOptions}>
                <Stack.Screen name="Gallery">{() => children}</Stack.Screen>
              </Stack.Navigator>
            </BottomSheetModalProvider>
          </NavigationContainer>
          <FlashMessageHost ref={appFlashMessageRef} />
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}

export function Stage({ story }: { story: Story }) {
  return (
    <View testID="story" aria-label={story.name} style={story.fullScreen ? styles.screen : styles.padded}>
      {decorators.reduce((inner, decorate) => decorate(inner), <story.render />)}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white },
  padded: { padding: spaces.tds_global_space_16, gap: spaces.tds_global_space_12 },
});
