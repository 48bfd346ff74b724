// The base of both reference apps. It sets up the app's libraries, but contains none of the app's own code.
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import axios from 'axios';
import dayjs from 'dayjs';
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import i18next from 'i18next';
import type { ReactNode } from 'react';
import { initReactI18next, useTranslation } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Circle } from 'react-native-svg';
import { Provider } from 'react-redux';
import { persistReducer, persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import storage from 'redux-persist/lib/storage';
import createSagaMiddleware from 'redux-saga';
import { take } from 'redux-saga/effects';

const sagas = createSagaMiddleware();
const store = configureStore({
  reducer: persistReducer({ key: 'root', storage, timeout: 0 }, (state: object = {}) => state),
  middleware: (defaults) => defaults({ serializableCheck: false }).concat(sagas),
});
sagas.run(function* () {
  yield take('NOTHING');
});
const persistor = persistStore(store);
const client = new ApolloClient({
  link: new HttpLink(),
  cache: new InMemoryCache(),
  defaultOptions: { query: { errorPolicy: 'all' } },
});
axios.create();
i18next
  .use(initReactI18next)
  .init({ lng: 'en', initAsync: false, resources: { en: { translation: { global: { ok: 'OK' } } } } });

export const Stack = createNativeStackNavigator();
export const Tabs = createBottomTabNavigator();

export function Home() {
  const { t } = useTranslation();
  return (
    <Animated.View testID="screen_homepage">
      <Animated.Text>{`${t('global.ok')} ${dayjs().year()}`}</Animated.Text>
      <Image />
      <Svg width={24} height={24}>
        <Circle cx={12} cy={12} r={12} />
      </Svg>
    </Animated.View>
  );
}

export function runWithTabs(tabs: ReactNode) {
  const Main = () => (
    <BottomSheetModalProvider>
      <Tabs.Navigator>{tabs}</Tabs.Navigator>
    </BottomSheetModalProvider>
  );
  registerRootComponent(() => (
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <SafeAreaProvider>
          <ApolloProvider client={client}>
            <GestureHandlerRootView>
              <NavigationContainer>
                <Stack.Navigator>
                  <Stack.Screen name="Main" component={Main} />
                </Stack.Navigator>
              </NavigationContainer>
            </GestureHandlerRootView>
          </ApolloProvider>
        </SafeAreaProvider>
      </PersistGate>
    </Provider>
  ));
}
